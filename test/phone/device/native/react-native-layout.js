// Where React Native's views stand: placed by the engine that it uses too, and measured as a document.
// Left out: real letters, each of which is half as wide as it is high, and turned or scaled views.
module.exports = (phone) => {
  const { SCREEN, roots, viewOf, textOf, toHandle, send, onCommand } = phone;

  // ---- Placing ----
  const fontSizeOf = ({ props, children }) => props.fontSize ?? children.map(fontSizeOf).find(Boolean);
  const describeText = (node) => {
    const { text, placeholder, lineHeight, numberOfLines } = node.props;
    const size = fontSizeOf(node) ?? 14;
    const isField = node.view.name === 'AndroidTextInput';
    const lines = (isField ? String(text ?? placeholder ?? ' ') : textOf(node)).split('\n');
    return {
      width: Math.max(...lines.map((line) => line.length)) * size * 0.5,
      lineHeight: lineHeight ?? size * 1.3,
      lines: lines.length,
      maxLines: numberOfLines,
    };
  };
  const DRAWS_ITS_CHILDREN = /^RNSVG|^RNMaps/;
  const WHOLE_SCREEN = { position: 'absolute', left: 0, top: 0, width: SCREEN.width, height: SCREEN.height };
  const describe = (node) => {
    const { name, animated } = node.view;
    const style = { ...node.props, ...animated };
    if (/ScrollView/.test(name)) style.overflow = 'scroll';
    if (name === 'RCTModalHostView') Object.assign(style, WHOLE_SCREEN);
    if (name === 'RNSVGSvgViewAndroid') {
      style.width ??= Number(node.props.bbWidth) || undefined;
      style.height ??= Number(node.props.bbHeight) || undefined;
    }
    const isText = name === 'RCTText' || name === 'AndroidTextInput';
    const placed =
      isText || DRAWS_ITS_CHILDREN.test(name)
        ? []
        : node.children.filter((child) => child.view.name !== 'RCTRawText');
    return {
      view: node.view,
      style,
      text: isText ? describeText(node) : undefined,
      children: placed.map(describe),
    };
  };
  /** How far a view was moved without a new layout, as sheets and whatever avoids the keyboard are. */
  const shiftOf = ({ transform }, axis) =>
    Array.isArray(transform)
      ? transform.reduce((sum, each) => sum + (Number(each?.[`translate${axis}`]) || 0), 0)
      : 0;
  /** A scroll view comes back by itself from beyond its end when it has become shorter. The keyboard adds to it. */
  const withinContent = ({ x, y } = { x: 0, y: 0 }, box, content = box) => ({
    x: Math.max(0, Math.min(x, content.width - box.width)),
    y: Math.max(0, Math.min(y, content.height - box.height + SCREEN.height - phone.keyboard.top)),
  });
  const place = ({ view, style, box, children }, left, top) => {
    view.box = box;
    const page = { x: left + box.x + shiftOf(style, 'X'), y: top + box.y + shiftOf(style, 'Y') };
    // A modal is a window of its own.
    view.page = view.name === 'RCTModalHostView' ? { x: 0, y: 0 } : page;
    const { x, y } = (view.scrolled = withinContent(view.scrolled, box, children[0]?.box));
    for (const child of children) place(child, view.page.x - x, view.page.y - y);
  };
  function layOutViews() {
    for (const root of roots.values()) {
      if (!root.isStale) continue;
      root.isStale = false;
      const tree = describe(root.node);
      Object.assign(tree.style, { width: SCREEN.width, height: SCREEN.height });
      phone.layOut(tree, SCREEN.width, SCREEN.height);
      place(tree, 0, 0);
    }
  }
  let lastChange = 0;
  const invalidate = () => {
    lastChange = phone.now();
    for (const root of roots.values()) root.isStale = true;
  };

  // ---- Scrolling ----
  function scroll(view, x, y) {
    view.scrolled = { x, y };
    invalidate();
    const { width, height } = view.box;
    const content = view.node.children[0]?.view.box ?? view.box;
    send(view, 'topScroll', {
      contentOffset: { x, y },
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      responderIgnoreScroll: true,
    });
  }
  onCommand.scrollTo = (view, x, y) => phone.later(() => view.node && view.box && scroll(view, x, y), 5);

  // ---- Measuring ----
  /** Where a view stands on the screen: [x, y, width, height]. */
  const measure = (handle) => {
    layOutViews();
    const view = viewOf(handle);
    return view?.node && view.box
      ? [view.page.x, view.page.y, view.box.width, view.box.height]
      : [0, 0, 0, 0];
  };
  const TAG_NAMES = { RCTText: 'Paragraph', RCTVirtualText: 'Text' };
  /** The views as a document. Its three ways to measure answer at once, which lists rely on. */
  const dom = {
    linkRootNode(rootTag, instance) {
      const view = { tag: rootTag, name: 'Root', instance };
      view.node = { view, props: {}, children: [] };
      roots.set(rootTag, { view, node: view.node });
      return toHandle(view.node);
    },
    getChildNodes: (handle) => (viewOf(handle)?.node?.children ?? []).map((child) => child.view.instance),
    getParentNode: (handle) => viewOf(handle)?.parent?.instance ?? null,
    isConnected: (handle) => Boolean(viewOf(handle)?.node),
    getElementById: () => null,
    compareDocumentPosition: () => 0,
    getTagName: (handle) => `RN:${TAG_NAMES[viewOf(handle)?.name] ?? viewOf(handle)?.name}`,
    getTextContent: (handle) => (viewOf(handle)?.node ? textOf(viewOf(handle).node) : ''),
    getBoundingClientRect: measure,
    getInnerSize: (handle) => measure(handle).slice(2),
    getScrollSize: (handle) => measure(handle).slice(2),
    getScrollPosition(handle) {
      const { x = 0, y = 0 } = viewOf(handle)?.scrolled ?? {};
      return [x, y];
    },
    getBorderWidth: () => [0, 0, 0, 0],
    getOffset(handle) {
      layOutViews();
      const view = viewOf(handle);
      return [view?.parent?.instance ?? null, view?.box?.y ?? 0, view?.box?.x ?? 0];
    },
    measure(handle, done) {
      const [pageX, pageY, width, height] = measure(handle);
      const { x = 0, y = 0 } = viewOf(handle)?.box ?? {};
      done(x, y, width, height, pageX, pageY);
    },
    measureInWindow: (handle, done) => done(...measure(handle)),
    measureLayout(handle, relativeTo, fail, done) {
      if (!viewOf(handle)?.node || !viewOf(relativeTo)?.node) return fail();
      const [x, y, width, height] = measure(handle);
      const [left, top] = measure(relativeTo);
      done(x - left, y - top, width, height);
    },
    setNativeProps: (handle, props) => globalThis.nativeFabricUIManager.setNativeProps(handle, props),
    hasPointerCapture: () => false,
    setPointerCapture() {},
    releasePointerCapture() {},
  };
  Object.assign(globalThis.nativeFabricUIManager, {
    getBoundingClientRect: measure,
    getRelativeLayoutMetrics: measure,
    measure: dom.measure,
    measureInWindow: dom.measureInWindow,
    measureLayout: dom.measureLayout,
  });

  Object.assign(phone, { layOutViews, invalidate, lastChange: () => lastChange, scroll, measure });
  return { modules: { NativeDOMCxx: dom } };
};
