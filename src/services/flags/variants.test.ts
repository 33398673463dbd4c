import { trackEventAsync } from '@/services/analytics';

import { AmplitudeFlag, FLAG_SWITCH_VALUES, type FeatureFlag } from './amplitude-flag';
import { CustomExposureTrackingProvider } from './custom-exposure-tracking-provider';
import { fixVariants, getAmplitudeExperimentClient, getVariant, isFlagOn } from './variants';

jest.mock('@/services/analytics', () => ({ trackEventAsync: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

test('without the service a flag reads "control"', () => {
  expect(getVariant(AmplitudeFlag.DARK_MODE)).toEqual({ value: 'control' });
});

test.each([
  ['on', true],
  ['On', false],
  ['treatment', false],
])('the variant %j switches dark mode on: %s', (value, expected) => {
  jest.spyOn(getAmplitudeExperimentClient(), 'variant').mockReturnValue({ value });
  expect(isFlagOn(AmplitudeFlag.DARK_MODE)).toBe(expected);
});

test('every experiment’s own key and variant switch its feature on', () => {
  // As the service has them.
  const variants: Record<string, string> = {
    ff_app_1299_report_listing: 'on',
    'user-par-1984-auth-refactor': 'unified_auth_flow',
    sr_4285_new_search_screen_v3: 'treatment',
    sr_4336_new_search_screen_v4: 'treatment',
    'sr-4259-size-filter-app': 'on',
    'qapp-1445-my-situation-feature': 'on',
    'crme-my-home-newsfeed': 'variant',
    'qapp-877-dark-mode': 'on',
    'qapp-1632-search-this-area': 'treatment',
    'qapp-1483-notification-centre': 'treatment',
    'hmt-1198_nusk_serious_buyer_callback_non_diroridi': 'variant',
    'crme-change-estimate-agent-val': 'treatment',
    'sr-4412-semantic-search': 'treatment',
    'dat-2282-session-replay-measurement': 'treatment',
  };
  jest
    .spyOn(getAmplitudeExperimentClient(), 'variant')
    .mockImplementation((key) => ({ value: variants[key] }));
  const flags = Object.keys(FLAG_SWITCH_VALUES) as FeatureFlag[];
  expect(flags.filter((flag) => !isFlagOn(flag))).toEqual([]);
});

test('only the exposures of experiments are reported', async () => {
  const provider = new CustomExposureTrackingProvider();
  const exposure = { flag_key: 'flag', variant: 'on', experiment_key: 'exp-1' };

  await provider.track({ ...exposure, experiment_key: '' });
  await provider.track(exposure);

  expect(jest.mocked(trackEventAsync).mock.calls).toEqual([
    [{ eventName: 'Experiment Exposure', sendToRudderStackOnly: false, taxonomy: exposure }],
  ]);
});

test('a variant that comes after the start switches nothing', () => {
  const client = getAmplitudeExperimentClient();
  fixVariants();
  const late = { value: 'on' };
  jest.spyOn(client, 'all').mockReturnValue({ [AmplitudeFlag.DARK_MODE]: late });
  jest.spyOn(client, 'variant').mockReturnValue(late);
  expect(isFlagOn(AmplitudeFlag.DARK_MODE)).toBe(false);
});
