import { showOnDemoPhone } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

export async function openAddress(address: string): Promise<void> {
  if (/^tel:/i.test(address)) showOnDemoPhone(`Calling ${address.slice('tel:'.length)}`, { address });
  else if (/^mailto:/i.test(address)) showOnDemoPhone('Opening the mail app', { address });
  else reportToDemo('phone', 'Page opened outside the app', { address });

  // A phone or e-mail link in a new tab would leave that tab blank.
  window.open(address, /^https?:/i.test(address) ? '_blank' : '_self', 'noopener');
}
