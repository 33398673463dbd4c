import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';

const SIZE = 36;

type Props = { isShown: boolean; isFirst: boolean; isLast: boolean; onTurn: (by: number) => void };

/**
 * For the mouse, which cannot drag a list. An arrow that leads nowhere only fades: were it gone, one click
 * too many would land on the photo.
 */
export function CarouselArrows({ isShown, isFirst, isLast, onTurn }: Props) {
  return (
    <>
      <Pressable
        feedback="hover"
        role="button"
        aria-label="Previous image"
        onPress={() => onTurn(-1)}
        style={[styles.arrow(isShown, isFirst), styles.previous]}
      >
        <Icon name="chevronLeft" />
      </Pressable>
      <Pressable
        feedback="hover"
        role="button"
        aria-label="Next image"
        onPress={() => onTurn(1)}
        style={[styles.arrow(isShown, isLast), styles.next]}
      >
        <Icon name="chevronRight" />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  arrow: (isShown: boolean, isAtEnd: boolean) => ({
    position: 'absolute',
    top: '50%',
    marginTop: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii.pill,
    backgroundColor: theme.colors.graphicBackgroundDefault,
    opacity: isShown ? theme.opacities[isAtEnd ? 500 : 600] : 0,
    pointerEvents: isShown ? 'auto' : 'none',
    _web: { transition: 'opacity 150ms' },
  }),
  previous: { left: theme.space.S200 },
  next: { right: theme.space.S200 },
}));
