import { addBackHandler } from '@/platform/system/back-button';

import type { SystemAlert } from './types';

const STYLES = {
  dialog: `width: min(320px, 100vw - 48px); box-sizing: border-box; padding: 24px 24px 16px; border: 0;
    border-radius: 28px; background: #f3eff8; color: #1d1b20; box-shadow: 0 0 0 100vmax #0006; outline: 0;
    font: 14px/20px system-ui, sans-serif`,
  h2: 'margin: 0; font-size: 20px; line-height: 26px; font-weight: 500',
  p: 'margin: 14px 0 0; color: #49454f',
  div: 'display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 18px -12px 0',
  button: `padding: 12px; border: 0; border-radius: 22px; background: none; color: #6635c8; font: inherit;
    font-weight: 600; cursor: pointer`,
};

function create<Tag extends keyof typeof STYLES>(tag: Tag, ...content: (Node | string)[]) {
  const element = document.createElement(tag);
  element.style.cssText = STYLES[tag];
  element.append(...content);
  return element;
}

/** `Alert` of react-native-web shows nothing, so this draws a dialog in the manner of Android's. */
export function showAlert({ title, message, buttons }: SystemAlert): void {
  const choices = buttons.map(({ text, onPress }) =>
    Object.assign(create('button', text), {
      onclick() {
        close();
        onPress?.();
      },
    }),
  );
  const texts = [create('h2', title), ...(message ? [create('p', message)] : [])];
  const dialog = create('dialog', ...texts, create('div', ...choices));
  Object.assign(dialog, { role: 'alertdialog', ariaLabel: title, tabIndex: -1 });

  // A sheet below would take Escape for itself, and pull the focus back on Tab.
  const releaseBack = addBackHandler(() => {});
  const keepTab = (event: KeyboardEvent) => {
    if (event.key === 'Tab') event.stopPropagation();
  };
  window.addEventListener('keydown', keepTab, true);

  function close() {
    releaseBack();
    window.removeEventListener('keydown', keepTab, true);
    dialog.close();
    dialog.remove();
  }

  document.body.append(dialog);
  dialog.showModal();
  dialog.focus();
}
