import { Link } from '@/design-system/link';
import { openPartnerPage } from '@/features/common/partnership';

/** A link within a sentence of small print. */
export function PartnerLink({ url, ...props }: { url: string; children: string; testID?: string }) {
  return <Link {...props} underline fontGroup="fork" onPress={() => openPartnerPage(url)} />;
}
