export { AnchorsContext, createAnchors, useAnchors } from './anchors';
export { LazyLoad } from './lazy-load';
export { useInViewport } from './use-in-viewport';
export { ViewportContext } from './viewport';
