import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { ToggleButton, ToggleButtonGroup } from '@/design-system/toggle-button';
import { fontGroups, space } from '@/design-system/tokens';

import type { BandKey, PriceBand } from '../price-bands';
import { fitFontSize } from './fit-font-size';

type Props = {
  priceBands: readonly PriceBand[];
  selectedBand: BandKey;
  onBandChange: (band: BandKey) => void;
};

export function PriceBandButtons({ priceBands, selectedBand, onBandChange }: Props) {
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  const ranges = priceBands.map(({ priceRangeLabel }) => priceRangeLabel);
  const fontSize = fitFontSize(ranges, fontGroups.fork.fontSize, width / ranges.length - 2 * space.S200);
  const hasRanges = ranges.some((range) => range !== '');

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <ToggleButtonGroup
        testID="buyer-demand-interval-toggle-group"
        value={selectedBand}
        onPress={onBandChange}
        preventDeselection
        activeColor={colors.buttonSecondaryTextDefault}
        inActiveColor="transparent"
        style={styles.bands}
      >
        {priceBands.map(({ key, label, priceRangeLabel }, index) => {
          const color = key === selectedBand ? colors.graphicBackgroundDefault : colors.textBody;
          return (
            <ToggleButton
              key={key}
              value={key}
              testID={`${key}-toggle-button`}
              style={styles.band(index > 0)}
            >
              {hasRanges && (
                <Text fontGroup="fork" fontFamily="bodySemiBold" style={{ color, fontSize }}>
                  {`${priceRangeLabel}\n`}
                </Text>
              )}
              <Text fontGroup="zester" style={{ color }}>
                {label}
              </Text>
            </ToggleButton>
          );
        })}
      </ToggleButtonGroup>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii }) => ({
  bands: {
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.toggleBorderDefault,
    borderRadius: radii[300],
  },
  band: (hasDivider: boolean) => ({
    flex: 1,
    paddingHorizontal: space.S200,
    paddingVertical: space.S300,
    borderRadius: 0,
    borderLeftWidth: hasDivider ? borderWidths[100] : 0,
    borderLeftColor: colors.toggleBorderDefault,
  }),
}));
