import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useAccessibility } from '@/platform/ui/screen-reader';

type Props = {
  values: readonly { label: string }[];
  selectedIndex: number;
  onIndexChange: (index: number) => void;
  testID?: string;
};

/** A segmented control for what is only looked at, such as a graph: it steps aside for a screen reader. */
export function Controls({ values, selectedIndex, onIndexChange, testID }: Props) {
  const { isScreenReaderEnabled } = useAccessibility();
  if (isScreenReaderEnabled) return null;

  return (
    <View testID={testID} style={styles.root}>
      <View role="radiogroup" style={styles.track}>
        {values.map(({ label }, index) => {
          const isSelected = index === selectedIndex;
          const select = () => onIndexChange(index);
          return (
            <Pressable
              key={label}
              role="radio"
              aria-checked={isSelected}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={select}
              style={[styles.segment, isSelected && styles.selectedSegment]}
            >
              <Text fontGroup="fork" numberOfLines={1} style={styles.label(isSelected)}>
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  root: { paddingHorizontal: theme.space.S400 },
  track: {
    flexDirection: 'row',
    padding: theme.space.S060,
    borderRadius: theme.radii[400],
    backgroundColor: theme.colors.toggleBackgroundHover,
  },
  segment: {
    flex: 1,
    minHeight: theme.sizes.M400,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.space.S100,
    borderRadius: theme.radii[400] - theme.space.S060,
  },
  selectedSegment: { backgroundColor: theme.colors.toggleBackgroundOn },
  label: (isSelected: boolean) => ({
    color: isSelected ? theme.colors.toggleTextOn : theme.colors.toggleTextDefault,
  }),
}));
