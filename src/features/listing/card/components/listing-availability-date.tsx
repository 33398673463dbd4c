import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';

import { getAvailabilityText, type AvailabilityDate } from './get-availability-text';

type Props = AvailabilityDate & { style?: StyleProp<ViewStyle>; testID?: string };

export function ListingAvailabilityDate({ style, testID, ...date }: Props) {
  const text = getAvailabilityText(date);
  if (!text) return null;

  return (
    <View testID={testID} style={[styles.row, style]}>
      <Icon name="dateRange" size={sizes.S500} />
      <Text fontGroup="fork">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S200,
    paddingVertical: theme.space.S300,
    borderTopWidth: theme.borderWidths[100],
    borderTopColor: theme.colors.graphicDividerSubtle,
  },
}));
