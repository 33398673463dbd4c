import { useCallback, useEffect, useRef, useState } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { CarouselArrows } from '@/design-system/carousel';
import { useLatest } from '@/utils/hooks';

import { ImageZoom } from './image-zoom';
import { useDesktopInput } from './use-desktop-input';
import { usePagerGesture } from './use-pager-gesture';
import { usePagerMotion } from './use-pager-motion';

const FRAME = { flex: 1, overflow: 'hidden' } as const;

/** Pages this near are drawn, so that even quick swipes meet loaded pictures. */
const PAGES_AHEAD = 2;

type Props = {
  uris: readonly string[];
  /** The pager opens on this page, and turns by itself from then on: keep it in step by `onIndexChange`. */
  index: number;
  onIndexChange: (index: number) => void;
  maxScale: number;
  /** Only the pager that the user is looking at may answer the keyboard. */
  isActive: boolean;
  getImageTestID: (index: number) => string;
  testID?: string;
};

/** Pictures side by side, one at a time, each of which can be zoomed. */
export function ZoomPager({ uris, index, onIndexChange, maxScale, isActive, getImageTestID, testID }: Props) {
  const view = useRef<View>(null);
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [hasMouse, setHasMouse] = useState(false);
  const latestChange = useLatest(onIndexChange);
  const onTurn = useCallback((next: number) => latestChange.current(next), [latestChange]);

  const motion = usePagerMotion({ count: uris.length, initialIndex: index, maxScale, frame, onTurn });
  const gesture = usePagerGesture(motion);
  useDesktopInput(view, motion, isActive);

  // A zoom belongs to the frame in which it was made.
  useEffect(() => motion.rest(false), [motion]);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { width, height } = layout;
    if (width > 0 && (width !== frame.width || height !== frame.height)) setFrame({ width, height });
  }

  return (
    <View style={FRAME} onPointerMove={({ nativeEvent }) => setHasMouse(nativeEvent.pointerType === 'mouse')}>
      <GestureDetector gesture={gesture}>
        <View ref={view} testID={testID} collapsable={false} onLayout={measure} style={FRAME}>
          {frame.width > 0 &&
            uris.map(
              (uri, page) =>
                Math.abs(page - index) <= PAGES_AHEAD && (
                  <ImageZoom
                    key={`${page} ${uri}`}
                    uri={uri}
                    page={page}
                    isCurrent={page === index}
                    motion={motion}
                    testID={getImageTestID(page)}
                  />
                ),
            )}
        </View>
      </GestureDetector>
      {hasMouse && uris.length > 1 && (
        <CarouselArrows
          isShown
          isFirst={index === 0}
          isLast={index === uris.length - 1}
          onTurn={motion.turnBy}
        />
      )}
    </View>
  );
}
