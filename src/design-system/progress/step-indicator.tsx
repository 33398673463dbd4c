import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';

type Props = {
  numberOfSteps: number;
  /** Counted from 0. */
  currentStep: number;
};

export function StepIndicator({ numberOfSteps, currentStep }: Props) {
  return (
    <View
      testID="step-indicator"
      accessible
      role="progressbar"
      aria-label="Progress"
      aria-valuetext={`step ${currentStep + 1} out of ${numberOfSteps}`}
    >
      <Row justify="space-between" style={styles.row}>
        {Array.from({ length: numberOfSteps }, (_, step) => (
          <View key={step} testID={`step-${step}`} style={styles.bar(numberOfSteps, step <= currentStep)} />
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    width: '100%',
    height: theme.sizes.XS300,
    marginVertical: theme.sizes.S500,
    paddingHorizontal: theme.sizes.S400,
  },
  bar: (numberOfSteps: number, isReached: boolean) => ({
    width: `${100 / numberOfSteps - 3}%`,
    borderRadius: theme.sizes.XS300,
    backgroundColor: theme.colors.graphicQuotePull,
    opacity: isReached ? 1 : 0.3,
  }),
}));
