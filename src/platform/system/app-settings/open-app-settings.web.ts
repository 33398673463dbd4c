import { showOnDemoPhone } from '@/platform/vendors/demo-services';

/** A page cannot open the browser's settings. */
export async function openAppSettings(): Promise<void> {
  showOnDemoPhone('Opening the device settings');
}
