import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { sizes, space } from '@/design-system/tokens';
import { SCREEN, useAppNavigation } from '@/navigation';

export function TenancyInfoButton({ html, testID }: { html: string; testID: string }) {
  const navigation = useAppNavigation();

  return (
    <Pressable
      testID={testID}
      role="button"
      hitSlop={space.S300}
      onPress={() =>
        navigation.navigate(SCREEN.INFO, { title: 'Tenancy information', type: 'html-content', html })
      }
      style={styles.line}
    >
      <Text fontGroup="fork" style={styles.label}>
        Tenancy Info
      </Text>
      <Icon name="iconHelp" size={sizes.iconSizeSmall} />
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  line: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S100,
    paddingVertical: theme.space.S060,
  },
  label: { textDecorationLine: 'underline' },
}));
