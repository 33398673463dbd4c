import { AmplitudeFlag, FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';

import { expect, test } from '../support';

test("Android's bars and windows follow the app's theme, and the photo viewer's bars its black", async ({
  takePhone,
}) => {
  const phone = await takePhone({
    flags: { [AmplitudeFlag.DARK_MODE]: FLAG_SWITCH_VALUES[AmplitudeFlag.DARK_MODE] },
  });
  const barStyles = () => ({ ...phone.app.barStyles });
  await phone.launch();
  await phone.press('Account');
  expect(barStyles()).toEqual({ status: 'dark-content', navigation: 'dark-content' });

  await phone.open('/listing-details?listingId=70000001');
  await phone.press('12 Photos');
  expect(barStyles()).toEqual({ status: 'dark-content', navigation: 'dark-content' });
  await phone.press('image-gallery-image-0');
  await expect.poll(barStyles).toEqual({ status: 'light-content', navigation: 'light-content' });
  await phone.pressBack();
  await expect.poll(barStyles).toEqual({ status: 'dark-content', navigation: 'dark-content' });

  await phone.open('/account');
  await phone.press('Appearance');
  expect(phone.app.colorScheme).toBe('light');
  await phone.press('Dark');
  await expect.poll(barStyles).toEqual({ status: 'light-content', navigation: 'light-content' });
  expect(phone.app.colorScheme).toBe('dark');
  await phone.press('System');
  await expect.poll(barStyles).toEqual({ status: 'dark-content', navigation: 'dark-content' });
  expect(phone.app.colorScheme).toBe('unspecified');
});
