import { useDeferredValue } from 'react';
import { ScrollView } from 'react-native';

import { CATALOG } from './catalog';
import { CatalogSection } from './catalog-section';

const FIRST_SCREENFUL = CATALOG.slice(0, 4);

/** No recycling list: a section keeps what was tried out in it, and the browser's search finds them all. */
export function DesignSystemTab() {
  const entries = useDeferredValue(CATALOG, FIRST_SCREENFUL);

  return (
    <ScrollView testID="catalogue" keyboardShouldPersistTaps="handled">
      {entries.map((entry) => (
        <CatalogSection key={entry.title} {...entry} />
      ))}
    </ScrollView>
  );
}
