type Handlers = {
  /**
   * The distance is positive when the wheel turns towards the end of a page; sideways turns are left out.
   * `isScrolled` says that what lies under the pointer has been scrolled away from its top.
   */
  onWheel?: (distance: number, isScrolled: boolean) => void;
  /** The keyboard, and not a press, has brought the focus to something in the view. */
  onKeyboardFocus?: () => void;
};

/** Gives the props that make a view, otherwise moved by dragging alone, answer the wheel and the Tab key. */
export type OnDesktopInput = (handlers: Handlers) => object;

/** Gives a function that holds back a change of layout until the click under way, if any, has landed. */
export type UseAfterMouseRelease = () => (action: () => void) => void;
