const DRAG_DISTANCE = 6;

/** Pagers snap, which would undo every step of a drag; they have arrows instead. */
function isDraggableRow(element: EventTarget): element is HTMLElement {
  if (!(element instanceof HTMLElement) || element.scrollWidth <= element.clientWidth) return false;
  const { overflowX, scrollSnapType } = getComputedStyle(element);
  return overflowX === 'auto' && scrollSnapType === 'none';
}

/** Lets a mouse drag whatever scrolls sideways, as a finger can: most wheels only turn up and down. */
export function dragRowsByMouse() {
  window.addEventListener('pointerdown', followDrag, true);
}

function followDrag(start: PointerEvent) {
  if (start.pointerType !== 'mouse' || start.button !== 0) return;
  const row = start.composedPath().find(isDraggableRow);
  if (!row) return;

  const { scrollLeft } = row;
  const drag = new AbortController();
  const options = { capture: true, signal: drag.signal };
  let hasMoved = false;

  const move = ({ clientX }: PointerEvent) => {
    hasMoved ||= Math.abs(clientX - start.clientX) > DRAG_DISTANCE;
    if (hasMoved) row.scrollLeft = scrollLeft + start.clientX - clientX;
  };
  // The click comes right after the release, and is no press of what the drag has ended on.
  const end = () => setTimeout(() => drag.abort());
  window.addEventListener('click', (click) => hasMoved && click.stopPropagation(), options);
  window.addEventListener('pointermove', move, options);
  window.addEventListener('pointerup', end, options);
  window.addEventListener('pointercancel', end, options);
  for (const type of ['selectstart', 'dragstart']) {
    window.addEventListener(type, (event) => event.preventDefault(), options);
  }
}
