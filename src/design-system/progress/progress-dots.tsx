import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';

const testIds = { dotsContainer: 'dots-container' } as const;

type Props = { numberOfItems: number; selected?: number; testID?: string };

export const ProgressDots = memo(function ProgressDots({ numberOfItems, selected, testID }: Props) {
  if (numberOfItems < 2) return null;

  return (
    <Row testID={testID || testIds.dotsContainer} justify="center" gap="S100" marginBottom="S400">
      {Array.from({ length: numberOfItems }, (_, index) => (
        <View key={index} style={styles.dot(index === selected)} />
      ))}
    </Row>
  );
});

const styles = StyleSheet.create((theme) => ({
  dot: (isSelected: boolean) => ({
    width: 6,
    height: 6,
    borderRadius: theme.radii[300],
    backgroundColor: isSelected ? theme.colors.graphicBackgroundContrast : theme.colors.palette.neutral2,
  }),
}));
