import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]';

/** Keeps the keyboard inside a view that has opened over the screen, and hands it back afterwards. */
export function useModalFocus(ref: RefObject<View | null>) {
  useEffect(() => {
    const modal: unknown = ref.current;
    if (!(modal instanceof HTMLElement)) return;

    const opener = document.activeElement;
    modal.tabIndex = -1;
    modal.style.outline = 'none';
    if (!modal.contains(opener)) modal.focus({ preventScroll: true });

    const wrapAround = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = [...modal.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
        (element) => element.tabIndex >= 0 && !element.matches(':disabled'),
      );
      if (event.shiftKey) stops.reverse();

      const focused = document.activeElement;
      if (focused !== modal && focused !== stops.at(-1) && modal.contains(focused)) return;
      event.preventDefault();
      stops[0]?.focus();
    };
    document.addEventListener('keydown', wrapAround, true);

    return () => {
      document.removeEventListener('keydown', wrapAround, true);
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [ref]);
}
