/*
 * Draws the top of the repayment calculator: a logo in a coloured box, the page's heading and a
 * line on what the calculator is for.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { palette } from '@/design-system/tokens';

/**
 * Centred in the 50 wide box, the logo has (50 - 38) / 2 = 6 left on either side.
 */
const LOGO_SIZE = 38;
const BOX_SIZE = 50;

/**
 * Takes no props, so memo spares it the screen's renders on each typed character or slider step.
 */
export const CalculatorHeading = memo(function CalculatorHeading() {
  return (
    <Column align="center" gap="S200" marginTop="S200">
      <View style={styles.box}>
        <CalculatorLogo />
      </View>
      <Text role="heading" fontGroup="kettle" fontFamily="bodySemiBold" align="center">
        Mortgage repayment calculator
      </Text>
      <Text fontGroup="fork" align="center">
        Find out how much your monthly mortgage repayments might be.
      </Text>
    </Column>
  );
});

function CalculatorLogo() {
  // The stroke is there to round the corners.
  const filled = (color: string) => ({
    fill: color,
    stroke: color,
    strokeWidth: 2,
    strokeLinejoin: 'round' as const,
  });

  // The paths span 2 to 47 across. Half of the 2 wide stroke takes them to 1 and 48, still inside
  // the 49 wide viewBox.
  return (
    <Svg aria-hidden width={LOGO_SIZE} height={LOGO_SIZE} viewBox="0 0 49 48">
      <Path d="M2 46V6a40 40 0 0 1 40 40z" {...filled(palette.purpleT4)} />
      <Path d="M14 2h33v33A46.3 46.3 0 0 0 14 2z" {...filled(palette.purpleT1)} />
    </Svg>
  );
}

const styles = StyleSheet.create(({ radii }) => ({
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii[400],
    backgroundColor: palette.purple,
  },
}));
