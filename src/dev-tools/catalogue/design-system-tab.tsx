import { FlatList, type ListRenderItemInfo } from 'react-native';

import { CATALOG } from './catalog';
import { CatalogSection } from './catalog-section';
import type { CatalogEntry } from './define-stories';

/** In screen heights. Sections come a few at a time and then stay, with whatever was tried out in them. */
const WHOLE_CATALOG = 200;

const keyOf = ({ title }: CatalogEntry) => title;
const renderSection = ({ item }: ListRenderItemInfo<CatalogEntry>) => <CatalogSection {...item} />;

export function DesignSystemTab() {
  return (
    <FlatList
      testID="catalogue"
      data={CATALOG}
      keyExtractor={keyOf}
      renderItem={renderSection}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={WHOLE_CATALOG}
      keyboardShouldPersistTaps="handled"
    />
  );
}
