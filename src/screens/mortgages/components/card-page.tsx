import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';
import type { ColorToken } from '@/design-system/tokens';

type Props = { background: ColorToken; children: ReactNode; ref?: Ref<ScrollView> };

/** A scrolling column of cards. */
export function CardPage({ background, children, ref }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen ref={ref} preset="scroll" style={styles.page(background)}>
      <Container stretch={false} style={styles.column(bottom)}>
        {children}
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  page: (background: ColorToken) => ({ backgroundColor: colors[background] }),
  column: (inset: number) => ({ gap: space.S400, padding: space.S400, paddingBottom: space.S400 + inset }),
}));
