import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { BACK_BUTTON, SearchBar } from '@/features/search/bar';
import { openAbove, SCREEN, useSearchNavigation } from '@/navigation';
import { useBackBeforeExit } from '@/platform/system/back-button';

type Props = { geoLabel: string; testID?: string };

export const ResultsSearchBar = memo(function ResultsSearchBar({
  geoLabel,
  testID = 'search-results-screen-search-bar-button',
}: Props) {
  const navigation = useSearchNavigation();
  // A link leaves nothing below its results. `canGoBack` cannot tell, because it also counts the tabs.
  const isAlone = useNavigationState(({ routes }) => routes.length === 1);

  function goBack() {
    if (isAlone) navigation.replace(SCREEN.SEARCH_HOME);
    else navigation.pop();
  }

  return (
    <View style={styles.bar}>
      {isAlone && <BackBeforeExit onBack={goBack} />}
      <SearchBar
        mode="display"
        testID={testID}
        value={geoLabel}
        onPress={() => openAbove(navigation, SCREEN.SEARCH_LOCATIONS)}
        adornment={{ start: { ...BACK_BUTTON, onPress: goBack } }}
      />
    </View>
  );
});

/** Draws nothing, so that a change of focus does not draw the bar again. */
function BackBeforeExit({ onBack }: { onBack: () => void }) {
  useBackBeforeExit(useIsFocused(), onBack);
  return null;
}

const styles = StyleSheet.create((theme) => ({
  bar: { paddingHorizontal: theme.space.S400, paddingTop: theme.space.S200 },
}));
