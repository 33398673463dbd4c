/*
 * Draws one section of the catalogue: a heading, then a card for each story in a wrapping row. The
 * previews of a section share one store and a navigation object that does nothing, while each has
 * an error boundary of its own. The window's width decides how many cards stand side by side.
 */
import { NavigationContext } from '@react-navigation/native';
import { memo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Provider as StoreProvider } from 'react-redux';

import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { createAppStore } from '@/state/store';

import { Caption } from './caption';
import { catalogNavigation } from './catalog-navigation';
import type { CatalogEntry } from './define-stories';
import { ErrorBoundary } from './error-boundary';

const SMALL_COLUMN = 180;
const WIDE_COLUMN = 330;

/**
 * The entries are built once, when their modules load, so their props stay identical and `memo`
 * skips this section when the list around it renders again.
 */
export const CatalogSection = memo(function CatalogSection({
  title,
  stories,
  isSmall,
  height,
}: CatalogEntry) {
  // Nothing that a preview dispatches may reach the app, or another section.
  const [store] = useState(() => createAppStore());
  const { width } = useWindowDimensions();
  // At a width of 400, small cards get floor(400 / 180) = 2 columns and others floor(400 / 330) =
  // 1. The cell's width is divided by this number, so it may not fall to 0 in a narrow window.
  // Three columns give 33.3%, cut off rather than rounded, so that a row never adds up to more
  // than 100%.
  const columns = Math.max(1, Math.floor(width / (isSmall ? SMALL_COLUMN : WIDE_COLUMN)));

  return (
    <View testID={`catalogue-section-${title}`} style={styles.section}>
      <Text role="heading" fontGroup="whisk" fontFamily="bodySemiBold" style={styles.title}>
        {title}
      </Text>
      <StoreProvider store={store}>
        <NavigationContext value={catalogNavigation}>
          <Row wrap>
            {stories.map(({ name, preview }) => (
              <View key={name} style={[styles.cell, { width: `${Math.floor(1000 / columns) / 10}%` }]}>
                <View style={styles.card}>
                  <Caption>{name}</Caption>
                  <View style={{ height }}>
                    <ErrorBoundary>{preview}</ErrorBoundary>
                  </View>
                </View>
              </View>
            ))}
          </Row>
        </NavigationContext>
      </StoreProvider>
    </View>
  );
});

/** Each cell brings half of the gap between two cards. */
const HALF_GAP = space.S300 / 2;

/**
 * Section and cell padding add up to `S400`, so the outer cards keep that distance from the edge.
 */
const styles = StyleSheet.create(({ colors, radii }) => ({
  section: {
    paddingVertical: space.S300,
    paddingHorizontal: space.S400 - HALF_GAP,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.graphicDividerSubtle,
  },
  title: { paddingHorizontal: HALF_GAP, color: colors.textTitle },
  cell: { padding: HALF_GAP },
  card: {
    flexGrow: 1,
    gap: space.S200,
    padding: space.S300,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[300],
    backgroundColor: colors.graphicBackgroundDefault,
    overflow: 'hidden',
  },
}));
