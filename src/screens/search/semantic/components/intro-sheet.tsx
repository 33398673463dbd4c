import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { useIsTablet } from '@/platform/system/device';
import { GestureScrollView } from '@/platform/ui/gesture-root';
import { leadReaderIntoSheet } from '@/platform/ui/screen-reader';

import { IntroTeaser } from './intro-teaser';

export const SEMANTIC_SEARCH_FILTERS_INTRO_SHEET_ID = 'semantic-search-filters-intro-action-sheet';

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SEMANTIC_SEARCH_FILTERS_INTRO_SHEET_ID]: Record<string, never>;
  }
}

export function SemanticSearchFiltersIntroActionSheetContent() {
  const { hideSheet } = useSheetManager();
  const isTablet = useIsTablet();
  const title = { fontGroup: isTablet ? 'mug' : 'ladle', fontFamily: 'bodySemiBold' } as const;
  const align = isTablet ? 'center' : 'left';

  return (
    <>
      <GestureScrollView tabIndex={0}>
        <View style={styles.body(isTablet)}>
          <Column gap="S400">
            <Text {...title} ref={leadReaderIntoSheet} role="heading" align="center">
              Introducing{' '}
              <Text {...title} style={styles.brand}>
                Ideal features
              </Text>
            </Text>
            <IntroTeaser />
          </Column>
          <Column gap={isTablet ? undefined : 'S200'}>
            <Text align={align}>Looking for more than just bedrooms and budget?</Text>
            <Text align={align}>
              Add up to 5 ideal features – like a fireplace, home office, or mid-century style – and we’ll
              highlight listings with the best matches.
            </Text>
          </Column>
        </View>
      </GestureScrollView>
      <Column paddingHorizontal="S400">
        <Button onPress={hideSheet}>Got it!</Button>
      </Column>
    </>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  body: (isTablet: boolean) => ({
    gap: isTablet ? space.M100 : space.S400,
    paddingTop: space.S400,
    paddingHorizontal: space.S400,
    paddingBottom: isTablet ? space.M100 : space.S400,
  }),
  brand: { color: colors.brandPrimary },
}));
