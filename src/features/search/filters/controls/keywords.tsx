import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';

import { useFilter } from '../use-filter';
import { FilterHeading } from './filter-heading';

const EXPLANATION =
  'Search for phrases using quotation marks e.g. "double garage", or exclude terms by prefixing them with a minus sign e.g. "-studio"';

export function Keywords() {
  const [keywords, setKeywords] = useFilter('keywords');

  return (
    <>
      <FilterHeading>Keywords</FilterHeading>
      <TextInput
        testID="keywords-input"
        inputProps={{ testID: 'native-keywords-input' }}
        accessibilityLabel="Keywords"
        placeholder="e.g. 'garden' or 'wooden floors'"
        value={keywords}
        onChangeText={setKeywords}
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
