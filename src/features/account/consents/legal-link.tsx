import { Link } from '@/design-system/link';
import type { TextProps } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';
import { keepTogether } from '@/utils/text';

type Props = Pick<TextProps, 'fontFamily' | 'testID'> & { path: 'privacy' | 'terms'; children: string };

/** Names one of the legal pages within small print, and opens it above the form. */
export function LegalLink({ path, children, ...props }: Props) {
  const navigation = useAppNavigation();
  const open = () => navigation.navigate(SCREEN.LEGAL_SCREEN, { path });
  return (
    <Link underline fontGroup="fork" onPress={open} {...props}>
      {keepTogether(children)}
    </Link>
  );
}
