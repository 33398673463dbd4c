import { handlers } from './browser-handlers';

/** Not every browser has the Navigation API yet; without it, the browser's back just leaves the screen. */
const entries = typeof navigation === 'undefined' ? undefined : navigation;

/** The page's first entry, once a copy of it lies above. */
let spareKey: string | undefined;

/** Back from the page's first entry would leave the page, which nothing can stop. This adds one to go back from. */
export function keepBackInPage() {
  const current = entries?.currentEntry;
  if (!current || entries.entries()[current.index - 1]?.sameDocument) return;
  spareKey = current.key;
  history.pushState(history.state, '');
}

/**
 * While there is a handler, a step through the browser's history is undone before React Navigation hears of it, and the
 * handler runs in its place. Call it before React Navigation listens: a window tells its listeners of "popstate" in the
 * order in which they came.
 */
export function interceptHistory() {
  if (!entries) return;

  // React Navigation follows the app's own steps back with `history.go`, and those must pass.
  let isAppsOwn = false;
  const go = history.go.bind(history);
  history.go = (delta) => {
    isAppsOwn = true;
    go(delta);
  };

  let previousEntry: NavigationHistoryEntry | undefined;
  entries.addEventListener('currententrychange', ({ from }) => (previousEntry = from));

  let handlerAfterUndo: (() => void) | undefined;

  function intercept(event: PopStateEvent) {
    const current = entries?.currentEntry;
    const handler = handlers.at(-1);
    const pending = handlerAfterUndo;
    if (pending) {
      event.stopImmediatePropagation();
      handlerAfterUndo = undefined;
      pending();
    } else if (isAppsOwn || !current || !previousEntry) {
      isAppsOwn = false;
    } else if (handler) {
      event.stopImmediatePropagation();
      handlerAfterUndo = handler;
      go(previousEntry.index - current.index);
    } else if (current.key === spareKey && previousEntry.index === current.index + 1) {
      // No handler needs the spare entry now, so it is skipped: it must not cost the user a press. It first gets the
      // address of the screen that is still on show.
      event.stopImmediatePropagation();
      history.replaceState(history.state, '', previousEntry.url);
      history.back();
    }
  }
  window.addEventListener('popstate', intercept);
}
