import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useInspectionLayer, type TokenEntry } from '@/design-system/inspection';
import { getTheme } from '@/design-system/theme';

const testIds = { progressBar: 'progress-bar' } as const;

type Props = { step: number; totalSteps?: number; accessibilityLabel?: string; testID?: string };

export function ProgressBar({ step, totalSteps = 7, accessibilityLabel = 'Progress', testID }: Props) {
  const inspectionLayer = useInspectionLayer('ProgressBar', getTokens);
  const now = Math.max(0, Math.min(step, totalSteps));

  return (
    <View
      testID={testID || testIds.progressBar}
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={now}
      style={styles.track}
    >
      <View style={styles.fill(now === 0 ? 0 : (now / totalSteps) * 100)} />
      {inspectionLayer}
    </View>
  );
}

function getTokens(): TokenEntry[] {
  const { colors, radii, sizes, space } = getTheme();
  return [
    { category: 'colors', name: 'progressBackgroundDefault', value: colors.progressBackgroundDefault },
    {
      category: 'colors',
      name: 'progressIndicatorBackgroundDefault',
      value: colors.progressIndicatorBackgroundDefault,
    },
    { category: 'radii', name: '500', value: radii[500] },
    { category: 'sizes', name: 'S100', value: sizes.S100 },
    { category: 'space', name: 'S200', value: space.S200 },
  ];
}

const styles = StyleSheet.create((theme) => ({
  track: {
    width: '100%',
    height: theme.sizes.S100,
    marginBottom: theme.space.S200,
    borderRadius: theme.radii[500],
    backgroundColor: theme.colors.progressBackgroundDefault,
    overflow: 'hidden',
  },
  fill: (percent: number) => ({
    width: `${percent}%`,
    height: '100%',
    borderRadius: theme.radii[500],
    backgroundColor: theme.colors.progressIndicatorBackgroundDefault,
  }),
}));
