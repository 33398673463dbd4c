import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';

/** The scrolling column of the pages that "More information" leads to. */
export function ListPage({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <Screen preset="scroll" testID={testID}>
      <Container stretch={false} style={styles.column}>
        {children}
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }, { insets }) => ({
  column: { paddingHorizontal: space.S400, paddingBottom: insets.bottom + space.S500 },
}));
