import { View } from 'react-native';

import { Text } from '@/design-system/text';

type Props = { items: readonly string[]; keyName: string };

export function UnorderedList({ items, keyName }: Props) {
  return (
    <View role="list">
      {items.map((item, index) => (
        <Text key={`${keyName}-${index}`} role="listitem">
          {`• ${item}`}
        </Text>
      ))}
    </View>
  );
}
