import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';
import { useTheme } from '@/design-system/theme';
import { space, type ThemeColors } from '@/design-system/tokens';
import { getTags, type ColouredTag, type TagColour, type TagInputs } from '@/features/listing/model';

const TAG_COLORS: Record<TagColour, (colors: ThemeColors) => [background: string, label: string]> = {
  default: (colors) => [colors.graphicBackgroundAccent, colors.tagTextDefault],
  status: ({ palette }) => [palette.orangeT2, palette.purpleDark],
  premium: (colors) => [colors.buttonPrimaryBackgroundDefault, colors.textContrast],
  featured: (colors) => [colors.palette.blue, colors.textContrast],
  expired: (colors) => [colors.palette.red, colors.textContrast],
  newHome: (colors) => [colors.functionalSuccess, colors.badgeNewHomeText],
  homeowner: (colors) => [colors.graphicBuyingLight, colors.palette.purpleDark],
  tenantOrLandlord: (colors) => [colors.graphicIconsContrast, colors.palette.purpleDark],
};

type Props = TagInputs & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Follows the last tag in its row. */
  trailing?: ReactNode;
};

// Memoised and keyed by place: a recycled card mostly gets tags that it already shows.
const Tag = memo(function Tag({ label, colour, withBorder, icon }: ColouredTag) {
  const [backgroundColor, color] = TAG_COLORS[colour](useTheme().colors);

  return (
    <Pill
      label={label.toUpperCase()}
      fontFamily={colour === 'default' ? 'body' : 'bodySemiBold'}
      withBorder={withBorder}
      startIcon={icon}
      startIconColor={color}
      style={{ backgroundColor, paddingVertical: space.S100 }}
      labelStyle={{ color }}
    />
  );
});

export function Tags({ containerStyle, trailing, ...inputs }: Props) {
  const tags = getTags(inputs);
  if (tags.length === 0 && !trailing) return null;

  return (
    <View testID={`${inputs.section}-tags`} pointerEvents="box-none" style={[styles.row, containerStyle]}>
      {tags.map((tag, index) => (
        <Tag key={index} {...tag} />
      ))}
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.S200 },
});
