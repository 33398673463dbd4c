import { IS_DEMO } from '@/config';
import { showOnDemoPhone } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

function describeApp(address: string): string {
  if (/^tel:/i.test(address)) return `Calling ${address.slice('tel:'.length)}`;
  return /^mailto:/i.test(address) ? 'Opening the mail app' : 'Opening another app';
}

export async function openAddress(address: string): Promise<void> {
  if (/^https?:/i.test(address)) {
    reportToDemo('phone', 'Page opened outside the app', { address });
    window.open(address, '_blank', 'noopener');
  } else if (IS_DEMO) {
    // The notice is all: in a browser that has no app for the address, opening it can leave the page dead.
    showOnDemoPhone(describeApp(address), { address });
  } else {
    // In a new tab it would leave that tab blank.
    window.open(address, '_self', 'noopener');
  }
}
