import { StyleSheet } from 'react-native-unistyles';

import { Button, type ButtonProps } from '@/design-system/button';
import { Column } from '@/design-system/layout';

type Props = Pick<ButtonProps, 'loading' | 'onPress'> & { children: string };

export function FooterButton(props: Props) {
  return (
    <Column align="center" padding="S400" style={styles.footer}>
      <Button {...props} accessibilityLabel={props.children} style={styles.button} />
    </Column>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors }) => ({
  footer: { borderTopWidth: borderWidths[100], borderTopColor: colors.graphicDividerSubtle },
  button: { width: '100%', maxWidth: 420 },
}));
