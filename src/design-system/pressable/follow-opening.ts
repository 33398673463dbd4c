import type { HostInstance, ScrollView } from 'react-native';

import { forgetPress, TAP } from '@/utils/second-tap';

type Element = NonNullable<HostInstance['parentElement']>;
type Page = Element & Pick<ScrollView, 'scrollTo'>;

/** Scroll views add their methods to the element itself, on Android as in the browser. */
function findPage(element: Element | null): Page | null {
  return !element || 'getScrollResponder' in element
    ? (element as Page | null)
    : findPage(element.parentElement);
}

/**
 * Scrolls to what a control is about to open beside itself, where the page ends before it. Half a page is enough of
 * what is long. Some things grow for a moment, and the page follows them.
 */
export function followOpening(control: HostInstance | null | undefined): void {
  const section = control?.parentElement ?? null;
  const page = findPage(section);
  if (!section || !page) return;

  const closedHeight = section.getBoundingClientRect().height;
  const end = Date.now() + TAP.REACTION;
  let goal = 0;

  requestAnimationFrame(function follow() {
    const frame = page.getBoundingClientRect();
    const { top, height } = section.getBoundingClientRect();
    const hidden = top + Math.min(height, closedHeight + frame.height / 2) - frame.bottom;
    const y = page.scrollTop + hidden;
    if (hidden > 0 && y > goal + 1) {
      goal = y;
      page.scrollTo({ y, animated: true });
    }
    if (Date.now() < end) requestAnimationFrame(follow);
    // An option may lie at the spot of the press by now, and the next press is meant for it.
    else if (goal > 0) forgetPress();
  });
}
