import type { Drawing } from './drawing';
import { interfaceIcons } from './drawings/interface-icons';
import { moneyIcons } from './drawings/money-icons';
import { pictograms } from './drawings/pictograms';
import { pinIcons } from './drawings/pin-icons';
import { placeIcons } from './drawings/place-icons';
import { propertyIcons } from './drawings/property-icons';

export const iconRegistry = {
  ...interfaceIcons,
  ...propertyIcons,
  ...moneyIcons,
  ...placeIcons,
  ...pinIcons,
  ...pictograms,
} satisfies Record<string, Drawing>;

export type IconName = keyof typeof iconRegistry;
