import { openExternalLink } from '@/platform/system/external-link';

type Mail = { email: string; subject: string; body: string };

export class NoMailAppError extends Error {
  override name = 'NoMailAppError';
}

/** Resolves as soon as the mail app is open. On a device that has none it rejects with a `NoMailAppError`. */
export async function openEmailClient({ email, subject, body }: Mail): Promise<void> {
  const recipient = email.split('@').map(encodeURIComponent).join('@');
  const url = `mailto:${recipient}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  if (!(await openExternalLink({ type: 'url', url })))
    throw new NoMailAppError('No mail app could be opened');
}
