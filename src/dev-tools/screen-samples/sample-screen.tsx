import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { useSheetManager } from '@/design-system/sheet';
import { useAppNavigation } from '@/navigation';

import { accountSamples } from './account';
import { leadsSamples } from './leads';
import { listingSamples } from './listing';
import { mortgagesSamples } from './mortgages';
import { myHomeSamples } from './my-home';
import { pricesSamples } from './prices';
import { savedSamples } from './saved';
import { searchSamples } from './search';
import { searchSheetSamples } from './search-sheets';
import { signInSamples } from './sign-in';
import { valuationSamples } from './valuation';
import { webSamples } from './web';

const SAMPLES = new Map(
  Object.entries({
    ...accountSamples,
    ...leadsSamples,
    ...listingSamples,
    ...mortgagesSamples,
    ...myHomeSamples,
    ...pricesSamples,
    ...savedSamples,
    ...searchSamples,
    ...searchSheetSamples,
    ...signInSamples,
    ...valuationSamples,
    ...webSamples,
  }),
);

/** Gives an address to the screens that have none of their own, for the demo's list. It then leaves the stack. */
export function SampleScreen({ route }: { route: { key: string; params: { of: string } } }) {
  const navigation = useAppNavigation();
  const sheets = useSheetManager();
  const [failure, setFailure] = useState<string>();

  useEffect(() => {
    async function open() {
      const opener = SAMPLES.get(route.params.of);
      if (!opener) throw new Error('There is no sample of this name.');
      await opener(sheets);
      navigation.dispatch((state) => {
        const routes = state.routes.filter(({ key }) => key !== route.key);
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
      });
    }
    open().catch((error: Error) => setFailure(error.message));
  }, [navigation, route, sheets]);

  return (
    <View testID="sample-screen" style={styles.screen}>
      {failure ? <EmptyState hero="The sample did not open" body={failure} /> : <LoadingSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
