import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ERROR_MESSAGE } from '@/config';
import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { SearchRow } from '@/features/search/row';
import { GET_AREA_AND_PROPERTY_AUTOCOMPLETIONS } from '@/graphql';
import { useQuery } from '@/services/network';
import { storage, StorageKeys, useStoredString } from '@/storage';
import { splitAround } from '@/utils/text';

import { getAutocompleteArray, getIconNameForType, type AutoCompleteItem } from '../autocomplete';

type Props = { inputText: string; onPress: (item: AutoCompleteItem) => void };

/** The areas and addresses for a text, which is not empty. */
export function AutoCompleteList({ inputText, onPress }: Props) {
  const text = inputText.toLowerCase();
  const { data, loading, error } = useQuery(GET_AREA_AND_PROPERTY_AUTOCOMPLETIONS, {
    variables: { searchQuery: text, locationPrefix: text },
  });
  const sections = getAutocompleteArray(data).filter((section) => section.data.length > 0);

  if (loading) return <LoadingSpinner testID="Loading Indicator" style={styles.notice} />;
  if (error || sections.length === 0) {
    return (
      <Text testID={error && 'Error State'} role="alert" align="center" style={styles.notice}>
        {error ? ERROR_MESSAGE.SOMETHING_WENT_WRONG : 'No results'}
      </Text>
    );
  }

  return (
    <>
      <NewFeatureBadge />
      {sections.map(({ title, data: items }) => (
        <View key={title}>
          <Text role="heading" fontFamily="bodySemiBold" style={styles.heading}>
            {title}
          </Text>
          {items.map((item, index) => (
            <SearchRow
              key={`${item.value}-${index}`}
              testID="Suggestion Item"
              aria-label={item.label}
              icon={<Icon name={getIconNameForType(item.type)} />}
              hasDivider={index < items.length - 1}
              onPress={() => onPress(item)}
            >
              <AutocompleteTextWithHighlight fullText={item.label} partialText={inputText} />
            </SearchRow>
          ))}
        </View>
      ))}
    </>
  );
}

function AutocompleteTextWithHighlight({
  fullText,
  partialText,
}: Record<'fullText' | 'partialText', string>) {
  const [before, typed, after] = splitAround(fullText, partialText);

  return (
    <Text>
      {before}
      <Text fontFamily="bodySemiBold">{typed}</Text>
      {after}
    </Text>
  );
}

function NewFeatureBadge() {
  const color = useTheme().colors.brandPrimary;
  const [dismissed] = useStoredString(StorageKeys.NEW_PROPERTY_AUTOCOMPLETION);
  if (dismissed === 'true') return null;

  function dismiss() {
    storage.set(StorageKeys.NEW_PROPERTY_AUTOCOMPLETION, 'true');
  }

  return (
    <View style={styles.badge}>
      <Icon name="lightBulb" color={color} />
      <Text style={[styles.badgeText, { color }]}>
        <Text fontFamily="bodySemiBold" style={{ color }}>
          New:
        </Text>{' '}
        You can now search for a specific address
      </Text>
      <Button
        icon="close"
        variant="unfilled"
        iconColor={color}
        accessibilityLabel="Dismiss this new feature notification"
        onPress={dismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  notice: { padding: space.S400 },
  heading: { paddingHorizontal: space.S400, paddingTop: space.S400, paddingBottom: space.S100 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: space.S100,
    marginHorizontal: space.S400,
    paddingLeft: space.S300,
    borderRadius: radii[400],
    backgroundColor: colors.brandPrimaryT5,
  },
  badgeText: { flex: 1, marginLeft: space.S300, marginVertical: space.S200 },
}));
