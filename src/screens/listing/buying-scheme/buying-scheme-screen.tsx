import { StyleSheet } from 'react-native-unistyles';

import { Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';

export function BuyingSchemeScreen({ route }: ScreenProps<typeof SCREEN.BUYING_SCHEME>) {
  return (
    <Screen>
      <Text style={styles.column}>{route.params.content}</Text>
    </Screen>
  );
}

const styles = StyleSheet.create(({ sizes, space }) => ({
  column: { width: '100%', maxWidth: sizes.readabilityMaxWidth, alignSelf: 'center', padding: space.S300 },
}));
