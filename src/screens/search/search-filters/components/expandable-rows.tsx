import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { SmartTags, Tenure } from '@/features/search/filters';

import { BelowTheFold } from './below-the-fold';

type RowKey = 'tenure' | 'smart-tags';

/** At most one row is open, and none when the user comes back to the screen. */
export function ExpandableRows({ hasTenure = false }: { hasTenure?: boolean }) {
  const [openRow, setOpenRow] = useState<RowKey | null>(null);
  useFocusEffect(useCallback(() => setOpenRow(null), []));

  const row = (key: RowKey) => ({
    isOpen: openRow === key,
    onPress: () => setOpenRow(openRow === key ? null : key),
  });

  return (
    <>
      {hasTenure && <Tenure {...row('tenure')} />}
      <BelowTheFold>
        <SmartTags {...row('smart-tags')} />
      </BelowTheFold>
    </>
  );
}
