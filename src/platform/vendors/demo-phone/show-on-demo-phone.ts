import { IS_DEMO } from '@/config';
import { reportToDemo } from '@/platform/vendors/demo-services';

const NOTICE_MS = 3000;
const NOTICE_STYLE = `position: fixed; inset: 12px 16px auto; z-index: 10000; width: fit-content; margin: auto;
  padding: 12px 20px; border-radius: 24px; background: #17121f; color: #fff; outline: 1px solid #ffffff40;
  font: 500 15px/20px system-ui, sans-serif; box-shadow: 0 6px 24px #0000004d; pointer-events: none`;

/** Stands in for what a phone itself would show, such as its dialler: a short notice, also listed on /demo. */
export function showOnDemoPhone(text: string, details: object = {}): void {
  if (!IS_DEMO) return;
  reportToDemo('phone', text, details);

  document.getElementById('demo-notice')?.remove();
  const notice = Object.assign(document.createElement('div'), {
    id: 'demo-notice',
    role: 'status',
    textContent: text,
  });
  notice.style.cssText = NOTICE_STYLE;
  document.body.append(notice);
  setTimeout(() => notice.remove(), NOTICE_MS);
}
