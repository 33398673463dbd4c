import type L from 'leaflet';

/** A turning wheel, or a finger that catches the gliding map, ends one move and at once starts the next. */
const REST_MS = 120;

/** What Leaflet pans and zooms by. */
const MOVING_KEYS = /^(Arrow\w+|[-+=_])$/;

type Listeners = { onGestureStart: () => void; onRest: (isGesture: boolean) => void };

/** Leaflet reports all moves alike. This tells the user's from the app's, by which of them moved the map last. */
export function watchMoves(map: L.Map, { onGestureStart, onRest }: Listeners) {
  let mover: 'app' | 'user' = 'app';
  let isGesture = false;
  let restTimer: ReturnType<typeof setTimeout> | undefined;

  const stopper = new AbortController();
  const early = { capture: true, passive: true, signal: stopper.signal };
  const element = map.getContainer();
  element.addEventListener('wheel', handOverToUser, early);
  element.addEventListener('touchmove', followPinch, early);
  element.addEventListener('keydown', followKey, early);

  function handOverToUser() {
    mover = 'user';
  }

  function followPinch({ touches }: TouchEvent) {
    if (touches.length > 1) handOverToUser();
  }

  function followKey({ key }: KeyboardEvent) {
    if (MOVING_KEYS.test(key)) handOverToUser();
  }

  function noteGesture() {
    if (mover === 'app' || isGesture) return;
    isGesture = true;
    onGestureStart();
  }

  map.on('dragstart dblclick', handOverToUser);
  map.on('movestart', () => clearTimeout(restTimer));
  map.on('move', noteGesture);
  map.on('moveend', () => {
    clearTimeout(restTimer);
    restTimer = setTimeout(() => {
      onRest(isGesture);
      isGesture = false;
    }, REST_MS);
  });

  return {
    byApp(move: () => void): void {
      mover = 'app';
      move();
    },

    /** For a change that is over at once. A gesture under way still counts as the user's afterwards. */
    byNobody(change: () => void): void {
      const before = mover;
      mover = 'app';
      change();
      mover = before;
    },

    stop(): void {
      stopper.abort();
      clearTimeout(restTimer);
    },
  };
}
