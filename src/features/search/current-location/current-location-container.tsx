import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { notify } from '@/design-system/toast';
import { AREA_QUERY, type AreaQuery } from '@/graphql';
import { client } from '@/services/network';
import { logger } from '@/utils/logger';

import { CurrentLocation } from './current-location';
import { useLocation, type Obstacle } from './use-location';

export type SelectedLocation = NonNullable<AreaQuery['area']> & { id: string; postCode: string };

const EXPLANATIONS: Record<Obstacle, { heading: string; text: string }> = {
  refused: {
    heading: 'Location is off for Quarvo',
    text: 'You can allow it in your phone’s settings, under Apps, Quarvo, Permissions.',
  },
  'no-position': {
    heading: 'We couldn’t find your location',
    text: 'Please check that location is on in your phone’s settings, or search for a place.',
  },
  'not-covered': {
    heading: 'We couldn’t find a UK area where you are',
    text: 'Please search for a place or postcode instead.',
  },
  failed: {
    heading: 'We couldn’t look up your location',
    text: 'Please check your connection and try again.',
  },
};

async function findArea(postCode: string): Promise<SelectedLocation | Obstacle> {
  try {
    const { data } = await client.query({ query: AREA_QUERY, variables: { geoString: postCode } });
    const area = data?.area;
    return area?.id ? { ...area, id: area.id, postCode } : 'not-covered';
  } catch (error) {
    logger.captureException(error);
    return 'failed';
  }
}

type Props = { onSelectCurrentLocation: (location: SelectedLocation) => void };

export function CurrentLocationContainer({ onSelectCurrentLocation }: Props) {
  const { getCurrentLocationPostcode, inProgress } = useLocation();
  const [isFindingArea, setIsFindingArea] = useState(false);

  // Finding the location can take seconds. If the user has typed or left by then, the answer is ignored.
  const isAwaited = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        isAwaited.current = false;
      },
      [],
    ),
  );

  async function findPlace(): Promise<SelectedLocation | Obstacle> {
    const answer = await getCurrentLocationPostcode();
    if (answer.postcode === null) return answer.obstacle;
    setIsFindingArea(true);
    const found = await findArea(answer.postcode);
    setIsFindingArea(false);
    return found;
  }

  async function selectCurrentLocation() {
    isAwaited.current = true;
    // The keyboard would cover what is said below.
    Keyboard.dismiss();
    const found = await findPlace();
    if (!isAwaited.current) return;

    if (typeof found !== 'string') return onSelectCurrentLocation(found);
    // At the foot of the screen, as the button and the search field stand at its top.
    notify({ type: 'info', ...EXPLANATIONS[found], position: 'bottom', visibilityTime: 6000 });
  }

  return (
    <CurrentLocation
      getCurrentLocationPostcode={selectCurrentLocation}
      inProgress={inProgress || isFindingArea}
    />
  );
}
