/*
 * Shows property types as a row of tiles, of which several can be active. `PropertyTypeTiles` only
 * draws: it takes the options, the selection and an icon lookup, and reports the value of a
 * pressed tile, so it can serve other lists too. `PropertyType` ties it to the `propertySubType`
 * filter. A press sends the value and the current selection through `getPropertySubType`, the
 * result replaces the filter, and the new selection then marks the tiles.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { sizes } from '@/design-system/tokens';
import { GestureScrollView } from '@/platform/ui/gesture-root';
import { selectFilterValue, updateFilter } from '@/state/search';
import { PROPERTY_SUB_TYPES, type FilterOption } from '@/state/search-filters';
import { useAppSelector, useAppStore } from '@/state/store';

import { getPropertySubType } from '../choice-rules';

/** Each type's icon bears the name of its value. */
const TYPE_ICONS: IconName[] = [
  'detached',
  'semi_detached',
  'terraced',
  'flats',
  'farms_land',
  'bungalow',
  'park_home',
];

const selectTypes = selectFilterValue('propertySubType');

/**
 * Finding the value in the list turns a plain string into an `IconName` without a cast. 'flats'
 * gives 'flats', and a value that is not in the list gets 'houses'.
 */
const getSubTypeIcon = (value: string) => TYPE_ICONS.find((icon) => icon === value) ?? 'houses';

export function PropertyType() {
  const store = useAppStore();

  return (
    <PropertyTypeTiles
      options={PROPERTY_SUB_TYPES}
      selection={useAppSelector(selectTypes)}
      getIcon={getSubTypeIcon}
      onPress={(value) =>
        store.dispatch(
          updateFilter('propertySubType', getPropertySubType(value, selectTypes(store.getState()))),
        )
      }
    />
  );
}

type TilesProps = {
  /** "All" comes first. */
  options: readonly FilterOption[];
  /**
   * Holds values, not labels. "All" has no special case in the tiles: it is active only if its own
   * value is in here, so whoever holds the selection has to put it there.
   */
  selection: readonly string[];
  getIcon: (value: string) => IconName;
  onPress: (value: string) => void;
};

/** Scrolls by hand only: the tiles stay in place while the user picks several. */
export function PropertyTypeTiles({ options, selection, getIcon, onPress }: TilesProps) {
  return (
    <GestureScrollView testID="property-type-filter" horizontal showsHorizontalScrollIndicator={false}>
      <Row role="group" aria-label="Property type" gap="S200" paddingHorizontal="S400">
        {options.map(({ label, value }) => (
          <Tile
            key={value}
            label={label}
            icon={getIcon(value)}
            isActive={selection.includes(value)}
            onPress={() => onPress(value)}
          />
        ))}
      </Row>
    </GestureScrollView>
  );
}

type TileProps = { label: string; icon: IconName; isActive: boolean; onPress: () => void };

/**
 * The role is checkbox, not radio, because several tiles can be active at once. The label ignores
 * the system's font scale, as the tile has a fixed width and height that larger text could
 * overflow.
 */
function Tile({ label, icon, isActive, onPress }: TileProps) {
  const { colors } = useTheme();
  // The icon and the label share this colour, which has to stand out from the filled background of
  // an active tile.
  const color = isActive ? colors.textContrast : colors.textBody;
  // Forms the end of the test id: "Park home" becomes "park-home". Each `replace` with a string
  // pattern changes the first match only, so a second space in a label would stay.
  const name = label.toLowerCase().replace(' ', '-').replace('/', '-');

  return (
    <Pressable
      testID={`${isActive ? 'active' : 'inactive'}-property-type-${name}`}
      role="checkbox"
      aria-checked={isActive}
      aria-label={label}
      onPress={onPress}
      style={[styles.tile, isActive && styles.activeTile]}
    >
      <Icon name={icon} size={sizes.iconSizeLarge} color={color} />
      <Text fontGroup="knife" align="center" allowFontScaling={false} style={{ color }}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  tile: {
    width: theme.sizes.L800,
    height: theme.sizes.L800,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.S200,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.neutral2,
    borderRadius: theme.radii[400],
  },
  activeTile: {
    borderColor: theme.colors.graphicBackgroundContrast,
    backgroundColor: theme.colors.graphicBackgroundContrast,
  },
}));
