import { __iconData as armchair } from 'lucide-react-native/icons/armchair';
import { __iconData as bath } from 'lucide-react-native/icons/bath';
import { __iconData as bedDouble } from 'lucide-react-native/icons/bed-double';
import { __iconData as flame } from 'lucide-react-native/icons/flame';
import { __iconData as house } from 'lucide-react-native/icons/house';
import { __iconData as houseHeart } from 'lucide-react-native/icons/house-heart';
import { __iconData as newspaper } from 'lucide-react-native/icons/newspaper';
import { __iconData as rotate3d } from 'lucide-react-native/icons/rotate-3d';
import { __iconData as rulerDimensionLine } from 'lucide-react-native/icons/ruler-dimension-line';
import { __iconData as sofa } from 'lucide-react-native/icons/sofa';
import { __iconData as trendingUp } from 'lucide-react-native/icons/trending-up';
import { __iconData as wifi } from 'lucide-react-native/icons/wifi';

import { Epc } from './epc';
import { outline } from './glyph';

const HOUSE = 'M3 10l9-7.5 9 7.5v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z';

const housePrice = outline(`${HOUSE}M14.5 10.5c-.7-1.5-4-1.5-4 1V15c0 1-.5 2-1.5 2h6M9 13.5h4`);
const bungalow = outline('M1.5 12.5 6 7h12l4.5 5.5zM3.5 12.5V20h17v-7.5M13.5 20v-4.5H17V20M7 16h3M15 7V4.5');

export const propertyIcons = {
  area: outline(rulerDimensionLine),
  bath: outline(bath),
  bed: outline(bedDouble),
  bungalow,
  detached: outline('M2.5 11.5 12 3.5l9.5 8M5 9.5V21h14V9.5M10 21v-5.5h4V21M16.5 7V4H19v5M11 10.5h2'),
  epc: Epc,
  farms_land: outline(
    'M2 21h20M3 21V11l2-4.5L10 4l5 2.5 2 4.5v10M6.5 21v-7h7v7M6.5 14l7 7M13.5 14l-7 7M9.5 9.5h1M17 14h4.5v7M17 17.5h4.5',
  ),
  flats: outline(
    'M4 21V3h11v18M15 9h5v12M2 21h20M7.5 7H8M11 7h.5M7.5 10.5H8M11 10.5h.5M7.5 14H8M11 14h.5M9.5 21v-3.5M17.5 13v.5M17.5 16.5v.5',
  ),
  floorPlan: outline('M10 21H3V3h18v18h-7M3 12h4M11 12h3M12 3v4.5M12 12v-1M18 12h3M14 21v-5'),
  home: outline(house),
  homeValuation: housePrice,
  homeWorth: outline(`${HOUSE}M7.5 16.5l3-3 2 2 4-4M14 11.5h2.5V14`),
  hotProperty: outline(flame),
  house: outline(house),
  housePrice,
  housePriceDark: housePrice,
  houses: bungalow,
  interactiveTour: outline(rotate3d),
  living: outline(sofa),
  lovedProperty: outline(houseHeart),
  park_home: outline(
    'M2 9.5 12 6l10 3.5M3.5 9v8.5h17V9M14 17.5V12h3.5v5.5M6.5 12H11v2.5H6.5zM6 17.5V20M18 17.5V20M12 17.5V20',
  ),
  popularProperty: outline(trendingUp),
  properties: outline('M2 21V12l7-6 7 6v9zM7 21v-5h4v5M12.5 5.5 15 3.5l7 6V21h-6'),
  propertyForSale: outline('M5 2.5V21.5M2.5 21.5h5M3 5.5h18M10.5 5.5V9M18.5 5.5V9M8.5 9h12v8h-12zM12 13h5'),
  propertyNews: outline(newspaper),
  semi_detached: outline('M1.5 11 6 5h12l4.5 6zM3 11v10h18V11M12 5v16M6 21v-5h3v5M15 21v-5h3v5M12 5V3'),
  sofa: outline(armchair),
  terraced: outline(
    'M1.5 20V9.5L5 5l3.5 4.5L12 5l3.5 4.5L19 5l3.5 4.5V20zM8.5 9.5V20M15.5 9.5V20M5 20v-3.5M12 20v-3.5M19 20v-3.5M5 12v.5M12 12v.5M19 12v.5',
  ),
  wifiIcon: outline(wifi),
};
