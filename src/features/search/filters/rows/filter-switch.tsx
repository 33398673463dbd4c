import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Toggle, type ToggleProps } from '@/design-system/toggle';

type Props = Pick<ToggleProps, 'label' | 'value' | 'onValueChange' | 'testID'> & { rowTestID: string };

/** A filter that is on or off, in a row like those of the others. */
export function FilterSwitch({ rowTestID, ...toggle }: Props) {
  return (
    <View testID={rowTestID} style={styles.row}>
      <Toggle {...toggle} style={styles.toggle} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    width: '100%',
    minHeight: theme.space.M400,
    borderBottomWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.neutral2,
  },
  toggle: { flexGrow: 1, marginVertical: 0, paddingVertical: 0 },
}));
