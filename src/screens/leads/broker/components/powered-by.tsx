import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Logo } from '@/design-system/logo';
import { Text } from '@/design-system/text';

import type { Provider } from '../provider-config';

const ZAVOV_YELLOW = '#EBFF00';

export function PoweredBy({ provider }: { provider: Provider }) {
  return (
    <Row align="center" justify="center" gap="S200">
      <Text fontGroup="fork">Powered by</Text>
      <View testID={`${provider}-logo`} style={provider === 'zavov' && styles.badge}>
        <Logo name={`${provider}Logo`} width={61} height={18} />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create(({ radii, space }) => ({
  badge: {
    paddingVertical: space.S100,
    paddingHorizontal: space.S200,
    borderRadius: radii[400],
    backgroundColor: ZAVOV_YELLOW,
  },
}));
