import { trackEventAsync } from '@/services/analytics';

import { AmplitudeFlag } from './amplitude-flag';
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
