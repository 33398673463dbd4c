export { AnchorsContext, createAnchors, useAnchors } from './anchors';
export { LazyLoad } from './lazy-load';
export { GoneWhenDeep, TakenOutWhenDeep } from './taken-out-when-deep';
export { useInViewport } from './use-in-viewport';
export { ViewportContext } from './viewport';
