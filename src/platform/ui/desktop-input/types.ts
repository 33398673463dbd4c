type Handlers = {
  /** The distance is positive when the wheel turns towards the end of a page. */
  onWheel?: (distance: number) => void;
  /** The keyboard, and not a press, has brought the focus to something in the view. */
  onKeyboardFocus?: () => void;
};

/** Gives the props that make a view, otherwise moved by dragging alone, answer the wheel and the Tab key. */
export type OnDesktopInput = (handlers: Handlers) => object;
