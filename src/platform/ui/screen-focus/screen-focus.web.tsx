import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** React Navigation shows and hides each screen of a stack, with its header, by this inline style. */
const STACK_SCENE = '[style*="display: flex"], [style*="display: none"]';

// One function for all, so that a screen never holds it twice.
const release = ({ currentTarget }: Event) => (currentTarget as HTMLElement).removeAttribute('tabindex');

function focusItself(screen: HTMLElement) {
  screen.tabIndex = -1;
  screen.focus({ preventScroll: true });
  // Were it to stay focusable, a click on plain text would focus it, and the arrow keys would scroll nothing.
  screen.addEventListener('pointerdown', release, { once: true, capture: true });
}

/** What a screen reader would call it. */
const getName = (control: HTMLElement) => control.ariaLabel ?? control.textContent;

/** Held loosely: a covered screen may take out a part, which its control would keep in memory. */
type Control = { element: WeakRef<HTMLElement>; name: string | null };

/** The control itself, or the one that has been drawn anew in its place. */
function find({ element, name }: Control, screen: HTMLElement): HTMLElement | undefined {
  const control = element.deref();
  if (control?.isConnected) return control;
  return [...screen.querySelectorAll<HTMLElement>('button, a')].find((other) => getName(other) === name);
}

/** Drawn beside a screen: gives it the focus on arrival, and on return the control that had it last. */
export function ScreenFocus({ isInStack }: { isInStack: boolean }) {
  const anchor = useRef<HTMLElement>(null);
  const lastControl = useRef<Control>(null);
  const isFocused = useIsFocused();

  useEffect(() => {
    const screen = isInStack
      ? anchor.current?.closest<HTMLElement>(STACK_SCENE)
      : anchor.current?.parentElement;
    if (!screen || !isFocused) return;

    const hasFocus = () => screen.contains(document.activeElement);
    // A field may have taken the focus already, or a screen of a navigator inside this one.
    if (!hasFocus() && lastControl.current) find(lastControl.current, screen)?.focus({ preventScroll: true });
    if (!hasFocus()) focusItself(screen);

    const remember = ({ target }: FocusEvent) => {
      // Returning to a field would bring up a phone's keyboard.
      lastControl.current =
        target instanceof HTMLElement && !target.matches('input, textarea')
          ? { element: new WeakRef(target), name: getName(target) }
          : null;
    };
    screen.addEventListener('focusin', remember);
    return () => screen.removeEventListener('focusin', remember);
  }, [isFocused, isInStack]);

  return <span ref={anchor} hidden />;
}
