import { View } from 'react-native';

import { Illustration } from '@/design-system/illustration';
import { sizes } from '@/design-system/tokens';

import { styles } from '../styles';

export function FrontDoor({ testID }: { testID: string }) {
  return (
    <View style={styles.illustration}>
      <Illustration name="frontDoorIllustration" testID={testID} width="100%" height={sizes.XL300} />
    </View>
  );
}
