/*
 * Edits the `keywords` filter as free text, with an explanation of the query syntax below the
 * field. The text is not copied into local state: each change goes to the filter's setter, and the
 * field shows the filter's value. In the rent section the names of buying schemes are taken out of
 * what is shown, though they stay in the stored string until the user edits it.
 */
import { StyleSheet } from 'react-native-unistyles';

import { SEARCH_TYPE } from '@/config';
import { Text } from '@/design-system/text';
import { TextInput } from '@/design-system/text-input';
import { selectFilterValue } from '@/state/search';
import { useAppSelector } from '@/state/store';

import { extractNonSchemeKeywords, getChosenSchemes } from '../buying-schemes';
import { useFilter } from '../use-filter';
import { FilterHeading } from './filter-heading';

const EXPLANATION =
  'Search for phrases using quotation marks e.g. "double garage", or exclude terms by prefixing them with a minus sign e.g. "-studio"';

export function Keywords() {
  // The setter gets the text of the field alone, so the first edit made while schemes are hidden
  // stores the keywords without them.
  const [keywords, setKeywords] = useFilter('keywords');
  const section = useAppSelector(selectFilterValue('section'));
  // No home to rent has a buying scheme. What the user types has none of their names, and is shown as it is typed.
  const hidesSchemes = section === SEARCH_TYPE.TO_RENT && getChosenSchemes({ keywords }).length > 0;

  return (
    <>
      <FilterHeading>Keywords</FilterHeading>
      <TextInput
        testID="keywords-input"
        inputProps={{ testID: 'native-keywords-input' }}
        accessibilityLabel="Keywords"
        placeholder="e.g. 'garden' or 'wooden floors'"
        value={hidesSchemes ? extractNonSchemeKeywords(keywords) : keywords}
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
