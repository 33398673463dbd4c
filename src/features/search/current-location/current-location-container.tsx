import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { notify } from '@/design-system/toast';
import { AREA_QUERY, type AreaQuery } from '@/graphql';
import { client } from '@/services/network';
import { useSingleRun } from '@/utils/hooks';

import { CurrentLocation } from './current-location';
import { useLocation } from './use-location';

export type SelectedLocation = NonNullable<AreaQuery['area']> & { id: string; postCode: string };

const tellRefusal = () =>
  notify({
    type: 'info',
    heading: 'Location is off for Quarvo',
    text: 'You can allow it in your phone’s settings, under Apps, Quarvo, Permissions.',
    visibilityTime: 6000,
  });

type Props = { onSelectCurrentLocation: (location: SelectedLocation) => void };

export function CurrentLocationContainer({ onSelectCurrentLocation }: Props) {
  const { getCurrentLocationPostcode, inProgress } = useLocation();

  // A fix can take seconds: whoever has begun to type or has left meanwhile must not be carried off.
  const isAwaited = useRef(false);
  useFocusEffect(useCallback(() => () => void (isAwaited.current = false), []));

  const selectCurrentLocation = useSingleRun(async () => {
    isAwaited.current = true;
    const postCode = await getCurrentLocationPostcode(() => isAwaited.current && tellRefusal());
    if (!postCode) return;

    const { data } = await client.query({ query: AREA_QUERY, variables: { geoString: postCode } });
    const area = data?.area;
    if (area?.id && isAwaited.current) onSelectCurrentLocation({ ...area, id: area.id, postCode });
  });

  return <CurrentLocation getCurrentLocationPostcode={selectCurrentLocation} inProgress={inProgress} />;
}
