/*
 * Lays its children in a padded row inside a full-width bar, which a top border and a background
 * of its own set apart from the content above. It holds no state and adds no handlers, so the
 * children bring their own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Container } from '@/design-system/screen';

/** The foot of a filter screen, below what scrolls: its buttons in a row. */
export function BottomButtonContainer({ children }: { children: ReactNode }) {
  return (
    <View style={styles.bar}>
      <Container stretch={false}>
        <Row gap="S200" paddingHorizontal="S400">
          {children}
        </Row>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  bar: {
    width: '100%',
    paddingVertical: theme.space.S400,
    borderTopWidth: theme.borderWidths[100],
    borderColor: theme.colors.inputBorderDefault,
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
