import { StyleSheet } from 'react-native-unistyles';

import { ItalicText } from '@/design-system/italic-text';
import { openLink } from '@/design-system/link';
import { usePress } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { onKeys } from '@/platform/ui/keys';

import type { TextRun } from './text-blocks';

export function HtmlRun({
  text,
  isBold,
  isItalic,
  isUnderlined,
  href,
  smallPrint,
}: TextRun & { smallPrint: boolean }) {
  const open = usePress(href ? () => openLink(href) : undefined);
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
      {...(open && { role: 'link', onPress: open, ...onKeys({ Enter: open }) })}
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
