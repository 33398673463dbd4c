// Nitro, through which some libraries offer native objects. Theirs are listed under `hybrids` in their own files.
// Left out: boxing for other threads, and memory accounting.
module.exports = (phone) => {
  const { hybrids } = phone;
  const proxy = {
    version: phone.versionOf('nitro-core'),
    buildType: 'release',
    createHybridObject(name) {
      if (!hybrids[name]) throw new Error(`Cannot create an instance of HybridObject "${name}"`);
      return hybrids[name]();
    },
    isHybridObject: () => true,
    hasNativeState: () => true,
    // Worklets share a native object instead of copying it, and know one by its yes to every `in`.
    box: (value) => new Proxy({ unbox: () => value }, { has: () => true }),
    updateMemorySize() {},
  };
  return { modules: { NitroModules: { install: () => void (globalThis.NitroModulesProxy = proxy) } } };
};
