import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';
import { FilterHeading } from '@/features/search/filters';
import { selectFilterValue, updateFilter } from '@/state/search';
import { useAppDispatch, useAppSelector } from '@/state/store';

const EXPLANATION =
  'Search for phrases using quotation marks e.g. "double garage", or exclude terms by prefixing them with a minus sign e.g. "-studio"';

export function Keywords() {
  const dispatch = useAppDispatch();
  const keywords = useAppSelector(selectFilterValue('keywords'));

  return (
    <>
      <FilterHeading>Keywords</FilterHeading>
      <TextInput
        testID="keywords-input"
        inputProps={{ testID: 'native-keywords-input' }}
        accessibilityLabel="Keywords"
        placeholder="e.g. 'garden' or 'wooden floors'"
        value={keywords}
        onChangeText={(text) => dispatch(updateFilter('keywords', text))}
      />
      <Text testID="explanation-copy" fontGroup="knife" style={styles.explanation}>
        {EXPLANATION}
      </Text>
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  explanation: { marginTop: theme.space.S200, color: theme.colors.inputTextPlaceholder },
}));
