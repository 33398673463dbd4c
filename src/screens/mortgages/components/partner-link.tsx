import { Link, openLink } from '@/design-system/link';

/** A link within a sentence of small print. */
export function PartnerLink({ url, ...props }: { url: string; children: string; testID?: string }) {
  return <Link {...props} underline fontGroup="fork" onPress={() => openLink(url)} />;
}
