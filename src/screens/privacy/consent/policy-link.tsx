import { Link } from '@/design-system/link';
import type { FontGroup } from '@/design-system/tokens';
import { IS_ANDROID } from '@/platform/system/device';
import { keepTogether } from '@/utils/text';

type PolicyLinkProps = { name: string; onPress: () => void; fontGroup?: FontGroup; testID: string };

/** The name of a policy inside a sentence. */
export function PolicyLink({ name, ...props }: PolicyLinkProps) {
  return (
    <Link
      underline
      // Inside a text, TalkBack can reach nothing but links.
      role={IS_ANDROID ? 'link' : 'button'}
      aria-label={name}
      accessibilityHint={`Navigates to ${name} screen`}
      {...props}
    >
      {keepTogether(name)}
    </Link>
  );
}
