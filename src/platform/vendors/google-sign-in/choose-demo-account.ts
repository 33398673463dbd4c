const ACCOUNTS = [
  { name: 'Noah Bennett', email: 'newcomer@example.com', note: 'has a Quarvo account' },
  { name: 'Grace Okafor', email: 'grace@example.com', note: 'is new to Quarvo' },
];

const DIALOG_STYLE = `width: min(320px, 80vw); padding: 24px 12px 12px; border: 0; border-radius: 28px;
  background: #fff; color: #1f1f1f; font: 15px/22px system-ui, sans-serif; box-shadow: 0 8px 32px #0000004d`;
const BUTTON_STYLE =
  'display: block; padding: 12px; border: 0; background: none; font: inherit; cursor: pointer';
const ACCOUNT_STYLE = `${BUTTON_STYLE}; width: 100%; text-align: left; color: inherit; border-top: 1px solid #e3e3e3`;

const accountRow = ({ name, email, note }: (typeof ACCOUNTS)[number]) =>
  `<button value="${email}" style="${ACCOUNT_STYLE}"><b>${name}</b> ${note}<br>${email}</button>`;

/** Stands in for the phone's account picker. Resolves to the chosen address, or to nothing when it is closed. */
export function chooseDemoAccount(): Promise<string | undefined> {
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = 'Choose an account';
  dialog.style.cssText = DIALOG_STYLE;
  dialog.innerHTML = `<form method="dialog">
    <h2 style="margin: 0 12px 16px; font: 22px/28px system-ui, sans-serif">Choose an account</h2>
    ${ACCOUNTS.map(accountRow).join('')}
    <button style="${BUTTON_STYLE}; margin-left: auto; color: #0b57d0">Cancel</button>
  </form>`;
  document.body.append(dialog);
  dialog.showModal();

  return new Promise((resolve) => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue || undefined);
    });
  });
}
