import type { IconName } from '@/design-system/icon';

const ZOOM_LEVEL_FOR_PRICE_PINS = 15;

/** Each family as it looks at first, selected, and visited. */
const ICON_TYPES = {
  saved: ['pinMapSaved', 'pinMapSavedAndSelected', 'pinMapSavedAndVisited'],
  price: ['pricePin', 'pricePinSelected', 'pricePinVisited'],
  map: ['mapPin', 'mapPinSelected', 'mapPinVisited'],
} as const;

const PRICE_PIN_OFFSET = { x: 0, y: -30 };
const PIN_OFFSET = { x: 0, y: -15 };

function getFamily(saved: boolean, zoom: number): keyof typeof ICON_TYPES {
  if (saved) return 'saved';
  return zoom > ZOOM_LEVEL_FOR_PRICE_PINS ? 'price' : 'map';
}

export function getIconForMapMarker(
  saved: boolean,
  selected: boolean,
  zoom: number,
  visited: boolean,
): IconName {
  const [plainIcon, selectedIcon, visitedIcon] = ICON_TYPES[getFamily(saved, zoom)];
  if (selected) return selectedIcon;
  return visited ? visitedIcon : plainIcon;
}

export const isPricePin = (icon: IconName) => ICON_TYPES.price.some((name) => name === icon);

export const getCenterOffset = (icon: IconName) => (isPricePin(icon) ? PRICE_PIN_OFFSET : PIN_OFFSET);
