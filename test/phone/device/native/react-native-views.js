// Fabric, React Native's native view tree: keeps what React renders, and sends events back.
// Left out: drawing, and recycling views.
module.exports = (phone) => {
  const { fault, guard, nativeState, onShow, onUpdate, onCommand } = phone;
  /** The roots that React renders into, by tag. */
  const roots = new Map();
  /** What stands in one of them, by tag. A view lives on through the nodes that describe it over time. */
  const views = new Map();
  let deliver, pendingShow;
  let isRendering = false;

  const toHandle = (node) => {
    const handle = {};
    nativeState.set(handle, node);
    return handle;
  };
  const nodeOf = (handle) => nativeState.get(handle);
  const viewOf = (handle) => nodeOf(handle)?.view;
  const textOf = (node) =>
    node.view.name === 'RCTRawText' ? String(node.props.text) : node.children.map(textOf).join('');
  const allNodes = (...from) => {
    const tops = from.length ? from : Array.from(roots.values(), (root) => root.node).filter(Boolean);
    return tops.flatMap((node) => [node, ...(node.children.length ? allNodes(...node.children) : [])]);
  };

  function send(view, event, payload = {}) {
    if (!view?.node) return;
    phone.reanimated.onEvent(event, view.tag, payload);
    guard(`${event} on ${view.name}`, () => deliver(view.instance, event, { target: view.tag, ...payload }));
  }

  /** Touches a view a little inside its upper left corner. */
  function tap(view) {
    const place = { pageX: view.page.x + 2, pageY: view.page.y + 2, locationX: 2, locationY: 2 };
    const touch = { identifier: 0, ...place, timestamp: phone.now(), target: view.tag, force: 1 };
    const event = { ...touch, touches: [touch], changedTouches: [touch], targetTouches: [touch] };
    send(view, 'topTouchStart', event);
    send(view, 'topTouchEnd', { ...event, touches: [], targetTouches: [] });
  }

  function isInSight({ box, page }) {
    return page.y + box.height > 0 && page.y < phone.SCREEN.height;
  }

  function isHidden(view) {
    if (!view?.node) return false;
    return view.node.props.importantForAccessibility === 'no-hide-descendants' || isHidden(view.parent);
  }

  // ---- What happens after React has rendered ----
  const TEXTS = ['RCTText', 'RCTVirtualText', 'AndroidTextInput', 'RCTSelectableText'];
  const ownersOf = (fiber) => {
    const names = [];
    for (let each = fiber; each && names.length < 6; each = each.return) {
      const name = each.type?.displayName ?? each.type?.name;
      if (name && !names.includes(name)) names.push(name);
    }
    return names.join(' < ');
  };
  function show() {
    pendingShow = undefined;
    guard('layout', phone.layOutViews);
    phone.keyboard.check();
    for (const view of [...views.values()]) {
      const { node, box } = view;
      if (!node) continue;
      if (view.name === 'RCTRawText' && !TEXTS.includes(view.parent.name) && node.props.text !== '')
        fault(`text outside <Text>: "${node.props.text}"`, ownersOf(view.instance));
      const position = box && [box.x, box.y, box.width, box.height].join();
      if (node.props.onLayout && box && view.reported !== position) {
        view.reported = position;
        send(view, 'topLayout', { layout: { ...box } });
      }
      if (!view.isShown && view.node) {
        view.isShown = true;
        onShow[view.name]?.(view);
      }
      onUpdate[view.name]?.(view);
    }
  }
  const planShow = () => (pendingShow ??= phone.later(show, 1));

  // ---- What React calls ----
  const createNode = (view, props, children) => {
    phone.checkProps(view.name, props);
    return toHandle({ view, props, children });
  };
  const clone = (handle, children, changed) => {
    const { view, props, children: before } = nodeOf(handle);
    const merged = { ...props, ...changed };
    for (const name in changed) if (changed[name] === null) delete merged[name];
    return createNode(view, merged, children?.map(nodeOf) ?? [...before]);
  };
  const attach = (node, parent) => {
    Object.assign(node.view, { node, parent });
    views.set(node.view.tag, node.view);
    for (const child of node.children) attach(child, node.view);
  };
  globalThis.nativeFabricUIManager = {
    createNode: (tag, name, rootTag, props, instance) =>
      createNode({ tag, name, instance }, { ...props }, []),
    cloneNode: (handle) => clone(handle),
    cloneNodeWithNewChildren: (handle, children = []) => clone(handle, children),
    cloneNodeWithNewProps: (handle, props) => clone(handle, undefined, props),
    cloneNodeWithNewChildrenAndProps: (handle, ...given) =>
      clone(
        handle,
        given.find(Array.isArray) ?? [],
        given.find((each) => !Array.isArray(each)),
      ),
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    appendChild: (parent, child) => {
      nodeOf(parent).children.push(nodeOf(child));
      return parent;
    },
    completeRoot(rootTag, set) {
      const root = roots.get(rootTag) ?? { view: { tag: rootTag, name: 'Root' } };
      roots.set(rootTag, root);
      root.node = { view: root.view, props: {}, children: set.map(nodeOf) };
      const before = [...views.values()];
      views.clear();
      for (const each of roots.values()) if (each.node) attach(each.node, null);
      for (const view of before)
        if (!views.has(view.tag)) Object.assign(view, { node: null, isShown: false });
      phone.invalidate();
      planShow();
      isRendering = true;
      Promise.resolve().then(() => (isRendering = false));
    },
    registerEventHandler: (handler) => void (deliver = handler),
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
    dispatchCommand: (handle, command, args) => {
      const view = viewOf(handle);
      if (view?.node) onCommand[command]?.(view, ...args);
    },
    setNativeProps: (handle, props) => Object.assign(viewOf(handle)?.node?.props ?? {}, props),
    configureNextLayoutAnimation: (config, done) => phone.later(() => guard('layout animation', done), 1),
    findShadowNodeByTag_DEPRECATED: (tag) => (views.get(tag) ? toHandle(views.get(tag).node) : null),
    findNodeAtPoint: (handle, x, y, done) => done(null),
    // React Native doesn't let it wait for what the same task renders, and TalkBack goes to nothing out of sight. While
    // the keyboard comes or goes, it listens to a field alone.
    sendAccessibilityEvent(handle, event) {
      const view = viewOf(handle);
      phone.layOutViews();
      const isListening = !phone.keyboard.isMoving() || view.name === 'AndroidTextInput';
      if (event === 'focus' && !isRendering && isListening && isInSight(view) && !isHidden(view))
        phone.reader.at = view;
    },
    setIsJSResponder() {},
    compareDocumentPosition: () => 0,
  };

  const reader = { at: undefined, said: [] };
  Object.assign(phone, { reader, roots, views, toHandle, viewOf, textOf, allNodes, send, tap, planShow });
  return {
    onShow: {
      RCTImageView(view) {
        send(view, 'topLoad', { source: { width: 400, height: 300, uri: '' } });
        send(view, 'topLoadEnd');
      },
      RCTModalHostView: (view) => send(view, 'topShow'),
    },
  };
};
