import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Illustration } from '@/design-system/illustration';
import { Text } from '@/design-system/text';
import { SCREEN, TABS, useAppNavigation } from '@/navigation';

const TAB_ROOTS: string[] = [...Object.values(TABS), SCREEN.SEARCH_HOME, SCREEN.HOUSE_PRICES_HOME];

/** Stands behind every route whose screen is still to come. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useAppNavigation();

  return (
    <View testID="placeholder-screen" style={styles.screen}>
      <Illustration name="housesIllustration" width={240} height={180} />
      <Text role="heading" fontFamily="display" fontGroup="kettle" align="center">
        {name}
      </Text>
      <Text align="center">This part of Quarvo isn’t ready yet.</Text>
      {!TAB_ROOTS.includes(name) && navigation.canGoBack() && (
        <Button variant="outlined" onPress={() => navigation.goBack()} style={styles.back}>
          Go back
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.S200,
    padding: theme.space.S500,
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
  back: { marginTop: theme.space.S400 },
}));
