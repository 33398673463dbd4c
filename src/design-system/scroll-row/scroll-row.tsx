import { Children, useRef, useState } from 'react';
import { ScrollView, View, type PointerEvent, type ScrollViewProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { LoadsPicturesContext } from '@/design-system/image';
import { Pressable } from '@/design-system/pressable';
import { useKeptBox } from '@/utils/hooks';

const ARROW_SIZE = 32;
const STEP = 0.7;

type Props = Pick<
  ScrollViewProps,
  | 'children'
  | 'style'
  | 'contentContainerStyle'
  | 'snapToInterval'
  | 'decelerationRate'
  | 'tabIndex'
  | 'testID'
> & {
  /** A name under which the scroll position is kept while the page unmounts the row. */
  keptAs?: string;
};

/**
 * A row of chips, buttons or cards that scrolls sideways. Cards of equal width load their photos as they come near.
 * Under a mouse, arrows lead to what lies beyond the row's edges.
 */
export function ScrollRow({ style, keptAs, children, ...props }: Props) {
  const list = useRef<ScrollView>(null);
  const { value: measures } = useKeptBox(keptAs, { offset: 0, width: 0, contentWidth: 0 });
  const [isUnderMouse, setIsUnderMouse] = useState(false);
  const [hasMoreBefore, setHasMoreBefore] = useState(false);
  const [hasMoreAfter, setHasMoreAfter] = useState(false);
  const [nearCount, setNearCount] = useState(1);

  function measure(change: Partial<typeof measures>) {
    Object.assign(measures, change);
    const { offset, width, contentWidth } = measures;
    setHasMoreBefore(offset > 1);
    setHasMoreAfter(offset + width < contentWidth - 1);
    if (contentWidth === 0) return;
    const cardWidth = contentWidth / Children.count(children);
    const seenCount = Math.ceil((offset + width) / cardWidth);
    setNearCount((count) => Math.max(count, seenCount + 1));
  }

  function renderArrow(direction: -1 | 1) {
    const step = () => {
      const { offset, width } = measures;
      list.current?.scrollTo({ x: offset + direction * STEP * width });
    };
    return (
      // The keyboard scrolls the row by moving through it.
      <Pressable
        role="button"
        aria-label={direction < 0 ? 'Scroll left' : 'Scroll right'}
        tabIndex={-1}
        feedback="none"
        onPress={step}
        style={[styles.arrow, direction < 0 ? styles.left : styles.right]}
      >
        <Icon name={direction < 0 ? 'chevronLeft' : 'chevronRight'} />
      </Pressable>
    );
  }

  return (
    <View
      style={style}
      onPointerMove={({ nativeEvent }: PointerEvent) => setIsUnderMouse(nativeEvent.pointerType === 'mouse')}
      onPointerLeave={() => setIsUnderMouse(false)}
    >
      <ScrollView
        {...props}
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => {
          measure({ width: nativeEvent.layout.width });
          // A row that is drawn anew goes back to its place as soon as it can be seen.
          if (measures.offset > 0) list.current?.scrollTo({ x: measures.offset, animated: false });
        }}
        onContentSizeChange={(contentWidth) => measure({ contentWidth })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
      >
        {Children.map(children, (child, index) => (
          <LoadsPicturesContext value={index < nearCount}>{child}</LoadsPicturesContext>
        ))}
      </ScrollView>
      {isUnderMouse && hasMoreBefore && renderArrow(-1)}
      {isUnderMouse && hasMoreAfter && renderArrow(1)}
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  arrow: {
    position: 'absolute',
    top: '50%',
    marginTop: -ARROW_SIZE / 2,
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii.pill,
    backgroundColor: colors.graphicBackgroundDefault,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  left: { left: space.S100 },
  right: { right: space.S100 },
}));
