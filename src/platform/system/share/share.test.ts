import { Share } from 'react-native';

import { logger } from '@/utils/logger';

import { share } from './share';

const LINK = { title: 'A cottage', url: 'https://homes.example/for-sale/details/5/' };

test('a link is sent as the message, which is all that Android hands on', async () => {
  const open = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  expect(await share(LINK)).toBe('shared');
  expect(open.mock.calls[0]?.[0]).toMatchObject({ message: LINK.url });
});

test('a sheet that does not open is a failure', async () => {
  jest.spyOn(logger, 'captureException').mockImplementation();
  jest.spyOn(Share, 'share').mockRejectedValue(new Error('No activity'));
  expect(await share(LINK)).toBe('failed');
});
