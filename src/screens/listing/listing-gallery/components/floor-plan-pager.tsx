import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { space } from '@/design-system/tokens';
import { PageCounter, ZoomPager } from '@/design-system/zoom-pager';

const MAX_SCALE = 3;

type Props = { uris: string[]; isShown: boolean; testID: string };

export function FloorPlanPager({ uris, isShown, testID }: Props) {
  const [page, setPage] = useState(0);
  const isFocused = useIsFocused();

  return (
    <>
      <ZoomPager
        testID={testID}
        uris={uris}
        index={page}
        onIndexChange={setPage}
        maxScale={MAX_SCALE}
        isActive={isShown && isFocused}
        getImageTestID={(index) => `${testID}-image-${index}`}
      />
      <PageCounter label={`${page + 1} / ${uris.length}`} top={space.S300} />
    </>
  );
}
