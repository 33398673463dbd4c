import { StyleSheet } from 'react-native-unistyles';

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

  return (
    <Text
      fontGroup={smallPrint ? 'spoon' : 'ladle'}
      fontFamily={isBold || (href && smallPrint) ? 'bodySemiBold' : 'body'}
      style={[
        isItalic && styles.italic,
        isUnderlined && styles.underlined,
        href ? styles.link : undefined,
        smallPrint && styles.smallPrint,
      ]}
      {...(href ? getLinkProps(href) : undefined)}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create((theme) => ({
  italic: { fontStyle: 'italic' },
  smallPrint: { color: theme.colors.textBody2 },
  underlined: { textDecorationLine: 'underline' },
  link: { color: theme.colors.linkTextDefault, textDecorationLine: 'underline' },
}));
