/*
 * Renders a label, alone or in a row with an icon before or after it. Text and row may both
 * shrink, so a long label gives way to its neighbours.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Text, type TextProps } from '@/design-system/text';

export type CaptionProps = { label: string; icon?: ReactElement; iconAfterLabel?: boolean };

type Props = CaptionProps & Pick<TextProps, 'fontGroup' | 'fontFamily' | 'style'>;

export function FilterCaption({ label, icon, iconAfterLabel = false, style, ...font }: Props) {
  // The caller's style comes last and can override the shrinking.
  const text = (
    <Text {...font} style={[styles.shrinking, style]}>
      {label}
    </Text>
  );
  if (!icon) return text;

  return (
    <Row align="center" gap="S200" style={styles.shrinking}>
      {!iconAfterLabel && icon}
      {text}
      {iconAfterLabel && icon}
    </Row>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
});
