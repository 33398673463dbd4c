import type { PointerEvent } from 'react';

const DRAG_DISTANCE = 8;

/** The view moves with the mouse, so a drag ends on the control where it began, and would press it. */
function dropClickAfterDrag({ clientY: startY }: PointerEvent) {
  const drop = (click: MouseEvent) => {
    if (Math.abs(click.clientY - startY) > DRAG_DISTANCE) click.stopPropagation();
  };
  // A click follows the button's release at once, or not at all.
  const stopWaiting = () => setTimeout(() => window.removeEventListener('click', drop, true));
  window.addEventListener('click', drop, true);
  window.addEventListener('pointerup', stopWaiting, { capture: true, once: true });
}

/**
 * Below its full height the sheet library cancels every touch move, also one along a row of photos.
 * The first move decides whether the browser scrolls. Needed until the library looks at the direction.
 */
function allowSidewaysSwipe({ clientX, clientY }: PointerEvent) {
  const hideIfSideways = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (touch && Math.abs(touch.clientX - clientX) > Math.abs(touch.clientY - clientY))
      event.stopPropagation();
  };
  const stopWaiting = () => window.removeEventListener('touchmove', hideIfSideways, true);
  window.addEventListener('touchmove', hideIfSideways, { capture: true, passive: true });
  window.addEventListener('touchend', stopWaiting, { capture: true, once: true });
}

export const VERTICAL_DRAG_PROPS: object = {
  onPointerDown: (event: PointerEvent) => {
    if (event.pointerType === 'mouse') dropClickAfterDrag(event);
    else allowSidewaysSwipe(event);
  },
};
