import { remoteConfigClient } from '@/platform/vendors/remote-config';

import { getValue } from './get-value';
import { RemoteConfigurableFeature as Feature } from './remote-configurable-feature';

const INTERVALS = { first: 2, second: 7, interval: 6 };

test.each<[Feature, string, unknown]>([
  [Feature.MINIMUM_APP_VERSION, '', '0.0.0'],
  [Feature.MINIMUM_APP_VERSION, '"5.1.0"', '5.1.0'],
  [Feature.MINIMUM_APP_VERSION, '5.1.0', '5.1.0'],
  [Feature.MINIMUM_APP_VERSION, '5.10', '5.10'],
  [Feature.DISPLAY_IN_SEARCH_ADS, 'false', false],
  [Feature.DISPLAY_EXPERIAN_AD_UNITS, '"true"', false],
  [Feature.EVENT_BLOCK_LIST, '["Viewed Page"]', ['Viewed Page']],
  [Feature.EVENT_BLOCK_LIST, 'Viewed Page', []],
  [Feature.EVENT_BLOCK_LIST, '{}', []],
  [Feature.SEARCH_ADVERT_DISPLAY_INTERVAL, 'null', INTERVALS],
  [Feature.SEARCH_ADVERT_DISPLAY_INTERVAL, '[1]', INTERVALS],
  [Feature.NUSK_BANNER, '{"title":{"text":"Hi"},"subtitle":null,"button_text":"Go"}', { button_text: 'Go' }],
])('%s set to %j reads as %j', (key, text, expected) => {
  jest.spyOn(remoteConfigClient, 'getString').mockReturnValue(text);
  expect(getValue(key)).toEqual(expected);
});
