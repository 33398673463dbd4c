import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useInspectionLayer } from '@/design-system/inspection';
import { useTheme } from '@/design-system/theme';
import { IS_ANDROID } from '@/platform/system/device';

const WIDTH = 40;
const THUMB_SIZE = 20;
const TRACK_HEIGHT = 14;
const SLIDE_MS = 100;

const COLOR_TOKENS = [
  'switchBackgroundDefault',
  'switchBackgroundOn',
  'switchThumbBackgroundDefault',
] as const;

/** The picture of a switch. Android's own would take presses and the keyboard's focus away from its row. */
export function ToggleMark({ isOn, isDisabled = false }: { isOn: boolean; isDisabled?: boolean }) {
  const { colors } = useTheme();
  const inspectionLayer = useInspectionLayer('Toggle', () =>
    COLOR_TOKENS.map((name) => ({ category: 'colors', name, value: colors[name] })),
  );

  const place = isOn ? WIDTH - THUMB_SIZE : 0;
  const [offset] = useState(() => new Animated.Value(place));
  const lastPlace = useRef(place);
  useEffect(() => {
    if (lastPlace.current === place) return;
    lastPlace.current = place;
    Animated.timing(offset, { toValue: place, duration: SLIDE_MS, useNativeDriver: IS_ANDROID }).start();
  }, [place, offset]);

  return (
    <View style={[styles.frame, isDisabled && styles.disabled]}>
      <View style={styles.track(isOn)} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX: offset }] }]} />
      {inspectionLayer}
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  frame: { width: WIDTH, height: THUMB_SIZE, justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  track: (isOn: boolean) => ({
    height: TRACK_HEIGHT,
    borderRadius: TRACK_HEIGHT / 2,
    backgroundColor: isOn ? colors.switchBackgroundOn : colors.switchBackgroundDefault,
  }),
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: colors.switchThumbBackgroundDefault,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.5)',
  },
}));
