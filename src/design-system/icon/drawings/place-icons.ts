import { __iconData as draftingCompass } from 'lucide-react-native/icons/drafting-compass';
import { __iconData as evCharger } from 'lucide-react-native/icons/ev-charger';
import { __iconData as graduationCap } from 'lucide-react-native/icons/graduation-cap';
import { __iconData as map } from 'lucide-react-native/icons/map';
import { __iconData as mapPin } from 'lucide-react-native/icons/map-pin';
import { __iconData as navigation } from 'lucide-react-native/icons/navigation';
import { __iconData as plane } from 'lucide-react-native/icons/plane';
import { __iconData as ship } from 'lucide-react-native/icons/ship';
import { __iconData as siren } from 'lucide-react-native/icons/siren';
import { __iconData as trainFront } from 'lucide-react-native/icons/train-front';
import { __iconData as trainFrontTunnel } from 'lucide-react-native/icons/train-front-tunnel';
import { __iconData as tramFront } from 'lucide-react-native/icons/tram-front';
import { __iconData as wavesHorizontal } from 'lucide-react-native/icons/waves-horizontal';

import { cutout, outline } from './glyph';

export const placeIcons = {
  airport: outline(plane),
  crimeRates: outline(siren),
  dlr: outline(tramFront),
  evChargingStation: outline(evCharger),
  ferry: outline(ship),
  floodRisk: outline(wavesHorizontal),
  map: outline(map),
  nationalRail: outline(trainFront),
  nearMe: outline(navigation),
  overground: outline(
    'M3 6h14c2.5 0 5 4 5 7a2 2 0 0 1-2 2H3M3 10.5h18.5M8 6v4.5M14 6v4.5M2 19.5h20M6.5 15v1.5M17 15v1.5',
  ),
  pin: outline(mapPin),
  pinFilled: cutout(
    'M12 2a8 8 0 0 0-8 8c0 5 5.5 10.2 7.4 11.8a1 1 0 0 0 1.2 0C14.5 20.2 20 15 20 10a8 8 0 0 0-8-8zm0 5a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  ),
  planningApplications: outline(draftingCompass),
  school: outline(graduationCap),
  train: outline(trainFront),
  tube: outline(trainFrontTunnel),
};
