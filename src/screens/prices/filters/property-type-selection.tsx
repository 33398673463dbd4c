import type { IconName } from '@/design-system/icon';
import { PropertyTypeTiles } from '@/features/search/filters';
import { selectHousePricesFilterEntry, updateHousePricesFilter } from '@/state/house-prices';
import { PROPERTY_TYPES } from '@/state/search-filters';
import { useAppDispatch, useAppSelector } from '@/state/store';

const ICONS = new Map<string, IconName>([
  ['D', 'detached'],
  ['S', 'semi_detached'],
  ['T', 'terraced'],
  ['F', 'flats'],
]);

const mapPropertyTypeCodeToIcon = (code: string) => ICONS.get(code) ?? 'houses';

const selectPropertyType = selectHousePricesFilterEntry('propertyType');

/** One type or all. Pressing the chosen one again takes the choice back. */
export function PropertyType() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(selectPropertyType).selectedValue;

  return (
    <PropertyTypeTiles
      options={PROPERTY_TYPES}
      selection={[chosen]}
      getIcon={mapPropertyTypeCodeToIcon}
      onPress={(code) => dispatch(updateHousePricesFilter('propertyType', code === chosen ? '' : code))}
    />
  );
}
