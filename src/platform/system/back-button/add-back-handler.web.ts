import { handlers } from './browser-handlers';
import { keepBackInPage } from './browser-history';

function handleKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
  event.preventDefault();
  handlers.at(-1)?.();
}

export function addBackHandler(handler: () => void): () => void {
  handlers.push(handler);
  keepBackInPage();
  // Captured, because text inputs keep key events from bubbling.
  window.addEventListener('keydown', handleKey, true);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('keydown', handleKey, true);
  };
}
