// Native modules and views by the types that their packages declare: a call or prop of another type is a fault, and
// a module that no file here plays gives empty answers. Left out: what declares no types.
module.exports = (phone) => {
  const { fault, show } = phone;
  const { modules, views } = phone.contracts;

  const fits = (value, type) => {
    switch (type?.type) {
      case 'NullableTypeAnnotation':
        return value == null || fits(value, type.typeAnnotation);
      case 'StringTypeAnnotation':
      case 'StringLiteralUnionTypeAnnotation':
        return typeof value === 'string';
      case 'StringEnumTypeAnnotation':
      case 'Int32EnumTypeAnnotation':
        return type.options.includes(value);
      case 'BooleanTypeAnnotation':
        return typeof value === 'boolean';
      case 'NumberTypeAnnotation':
      case 'DoubleTypeAnnotation':
      case 'FloatTypeAnnotation':
      case 'Int32TypeAnnotation':
        return typeof value === 'number';
      case 'FunctionTypeAnnotation':
        return typeof value === 'function';
      case 'ArrayTypeAnnotation':
        return Array.isArray(value);
      case 'ObjectTypeAnnotation':
      case 'GenericObjectTypeAnnotation':
      case 'TypeAliasTypeAnnotation':
        return value !== null && typeof value === 'object';
      default:
        return true;
    }
  };

  const empty = (type, aliases) => {
    switch (type?.type) {
      case 'PromiseTypeAnnotation':
        return Promise.resolve(empty(type.elementType, aliases));
      case 'TypeAliasTypeAnnotation':
        return empty(aliases[type.name], aliases);
      case 'ObjectTypeAnnotation':
        return Object.fromEntries(
          type.properties
            .filter((property) => !property.optional)
            .map(({ name, typeAnnotation }) => [name, empty(typeAnnotation, aliases)]),
        );
      case 'GenericObjectTypeAnnotation':
        return {};
      case 'ArrayTypeAnnotation':
        return [];
      case 'StringTypeAnnotation':
        return '';
      case 'BooleanTypeAnnotation':
        return false;
      case 'NumberTypeAnnotation':
      case 'DoubleTypeAnnotation':
      case 'FloatTypeAnnotation':
      case 'Int32TypeAnnotation':
        return 0;
      case 'NullableTypeAnnotation':
        return null;
    }
  };

  const checkArguments = (place, params, args) =>
    params.forEach(({ name, optional, typeAnnotation }, index) => {
      const isLeftOut = optional && args[index] === undefined;
      if (!isLeftOut && !fits(args[index], typeAnnotation))
        fault(`${place} refuses ${name}: ${show(args[index])}`);
    });

  /** A native module, or null when the phone has none of that name. */
  phone.buildModule = (name) => {
    const { spec, aliasMap } = modules[name] ?? {};
    if (!spec && !phone.modules[name]) return null;
    /** The methods that a file here plays. */
    const own = phone.modules[name] ?? {};

    const module = { getConstants: () => ({}), addListener() {}, removeListeners() {} };
    const add = (method, { params = [], returnTypeAnnotation } = {}) => {
      module[method] = (...args) => {
        checkArguments(`${name}.${method}`, params, args);
        phone.calls.add(`${name}.${method}`);
        return own[method] ? own[method](...args) : empty(returnTypeAnnotation, aliasMap);
      };
    };
    for (const { name: method, typeAnnotation } of spec?.methods ?? [])
      add(method, typeAnnotation.typeAnnotation ?? typeAnnotation);
    for (const event of spec?.eventEmitters ?? []) module[event.name] = () => ({ remove() {} });
    for (const method in own) {
      if (spec && !module[method])
        fault(`${name} no longer has ${method}, which a stand-in here still plays.`);
      if (!spec) add(method);
    }
    return module;
  };

  const checkValue = (place, value) => {
    if (
      ['function', 'symbol', 'bigint'].includes(typeof value) ||
      (typeof value === 'number' && !Number.isFinite(value))
    )
      fault(`${place} cannot be ${String(value).slice(0, 60)}`);
    else if (value && typeof value === 'object' && place.length < 100)
      for (const key in value) checkValue(`${place}.${key}`, value[key]);
  };
  phone.checkProps = (name, props) => {
    checkValue(name, props);
    for (const { name: prop, typeAnnotation } of views[name]?.props.filter(Boolean) ?? [])
      if (props[prop] != null && !fits(props[prop], typeAnnotation))
        fault(`${name} refuses ${prop}: ${show(props[prop])}`);
  };
};
