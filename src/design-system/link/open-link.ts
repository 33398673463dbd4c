import { notifyFailure } from '@/design-system/toast';
import { openExternalLink } from '@/platform/system/external-link';

/** Opens a page outside the app, and tells the user when nothing opened. */
export function openLink(url: string): void {
  void openExternalLink({ type: 'url', url }).then((hasOpened) => {
    if (!hasOpened) notifyFailure();
  });
}
