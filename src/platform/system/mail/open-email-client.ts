import { openExternalLink } from '@/platform/system/external-link';

type Mail = { email: string; subject: string; body: string };

/** Resolves as soon as the mail app is open, and rejects on a device that has none. */
export async function openEmailClient({ email, subject, body }: Mail): Promise<void> {
  const recipient = email.split('@').map(encodeURIComponent).join('@');
  const url = `mailto:${recipient}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  if (!(await openExternalLink({ type: 'url', url }))) throw new Error('No mail app could be opened');
}
