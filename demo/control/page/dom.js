const NOTICE_MS = 4000;

let noticeTimer;

export const byId = (id) => document.getElementById(id);

export function element(tag, properties, ...children) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children);
  return node;
}

export function label(title, detail = '') {
  return element('div', { className: 'label' }, element('strong', {}, title), element('small', {}, detail));
}

/** A row of buttons of which one is pressed. The value null is the resting state. */
export function choices(name, options, current, onChoose) {
  const buttons = options.map(([value, text]) =>
    element(
      'button',
      {
        id: `${name}/${text}`,
        className: value === null ? 'resting' : '',
        ariaPressed: String(value === (current ?? null)),
        onclick: () => onChoose(value),
      },
      text,
    ),
  );
  return element('div', { className: 'choices', role: 'group', ariaLabel: name }, ...buttons);
}

/** Replaces a container's content and leaves the keyboard focus where it was. */
export function fill(id, children) {
  const focused = document.activeElement?.id;
  byId(id).replaceChildren(...children);
  if (focused) byId(focused)?.focus();
}

export function notify(text) {
  byId('notice').textContent = text;
  clearTimeout(noticeTimer);
  noticeTimer = setTimeout(() => byId('notice').replaceChildren(), NOTICE_MS);
}
