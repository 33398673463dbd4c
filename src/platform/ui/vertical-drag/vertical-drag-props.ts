/** For a view that is dragged up and down with its controls in it. Android's gestures need no help. */
export const VERTICAL_DRAG_PROPS: object = {};
