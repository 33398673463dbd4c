import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { estimateTextWidth } from '@/design-system/line-chart';
import { getFontScale, Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { ToggleButton, ToggleButtonGroup } from '@/design-system/toggle-button';
import { fontGroups, space } from '@/design-system/tokens';

import type { BandKey, PriceBand } from '../price-bands';

type Props = {
  priceBands: readonly PriceBand[];
  selectedBand: BandKey;
  onBandChange: (band: BandKey) => void;
};

/** One size for all, at which the longest range stays on its line. `adjustsFontSizeToFit` skips nested text. */
function fitRanges(bands: readonly PriceBand[], rowWidth: number): number {
  const { fontSize } = fontGroups.fork;
  const room = rowWidth / bands.length - 2 * space.S200;
  const widest = Math.max(
    ...bands.map(({ priceRangeLabel }) => estimateTextWidth(priceRangeLabel, fontSize * getFontScale())),
  );
  return room > 0 && widest > room ? Math.floor((fontSize * room) / widest) : fontSize;
}

export function PriceBandButtons({ priceBands, selectedBand, onBandChange }: Props) {
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  const fontSize = fitRanges(priceBands, width);
  const hasRanges = priceBands.some(({ priceRangeLabel }) => priceRangeLabel !== '');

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
