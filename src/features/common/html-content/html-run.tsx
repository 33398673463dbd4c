import { StyleSheet } from 'react-native-unistyles';

import { ItalicText } from '@/design-system/italic-text';
import { Text } from '@/design-system/text';
import { openExternalLink } from '@/platform/system/external-link';
import { onKeys } from '@/platform/ui/keys';

import type { TextRun } from './text-blocks';

function getLinkProps(url: string) {
  const open = () => void openExternalLink({ type: 'url', url });
  return { role: 'link' as const, onPress: open, ...onKeys({ Enter: open }) };
}

export function HtmlRun({
  text,
  isBold,
  isItalic,
  isUnderlined,
  href,
  smallPrint,
}: TextRun & { smallPrint: boolean }) {
  if (!isBold && !isItalic && !isUnderlined && !href) return text;

  const Run = isItalic ? ItalicText : Text;
  return (
    <Run
      fontGroup={smallPrint ? 'spoon' : 'ladle'}
      fontFamily={isBold || (href && smallPrint) ? 'bodySemiBold' : 'body'}
      style={[
        isUnderlined && styles.underlined,
        href ? styles.link : undefined,
        smallPrint && styles.smallPrint,
      ]}
      {...(href ? getLinkProps(href) : undefined)}
    >
      {text}
    </Run>
  );
}

const styles = StyleSheet.create((theme) => ({
  smallPrint: { color: theme.colors.textBody2 },
  underlined: { textDecorationLine: 'underline' },
  link: { color: theme.colors.linkTextDefault, textDecorationLine: 'underline' },
}));
