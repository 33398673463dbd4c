import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { getItem, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { jsonResponse } from '@test/fake-api';
import { fakeWebSite } from '@test/fake-web-site';
import { renderScreen } from '@test/render-screen';

async function skip(answer: Response | Promise<Response>) {
  const app = await renderScreen(SCREEN.MY_HOME_ONBOARDING, undefined);
  fakeWebSite(() => answer);
  fireEvent.press(screen.getByRole('button', { name: 'Skip' }));
  return app;
}

test('"Skip" opens the link that was followed before installing', async () => {
  const app = await skip(jsonResponse({ destination: '/for-sale/details/1', token: 'abc' }));

  await waitFor(() =>
    expect(app.events('Deeplink Opened')).toMatchObject([
      { taxonomy: { context_dim_1: 'abc', feature: 'app_install_banner' } },
    ]),
  );
  expect(app.route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '1' } });
});

test('"Skip" goes home when there is none, and the next start does not ask again', async () => {
  const app = await skip(jsonResponse({}, { status: 404 }));
  await waitFor(() => expect(app.route()?.name).toBe(SCREEN.SEARCH_HOME));
  expect(getItem(StorageKeys.IS_USER_ONBOARDED)).toBe(true);
});

test('"Add My Home" leads on, and the next start does not ask again either', async () => {
  const { route } = await renderScreen(SCREEN.MY_HOME_ONBOARDING, undefined);
  fireEvent.press(screen.getByText('Add My Home'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.PROPERTY_ADDRESS_LOOKUP));
  expect(getItem(StorageKeys.IS_USER_ONBOARDED)).toBe(true);
});

test.each([
  ['a link', { destination: '/for-sale/details/1', token: 'abc' }, 200],
  ['none', {}, 404],
])('"Add My Home" can be pressed while "Skip" looks, and holds when it finds %s', async (_, body, status) => {
  let answer = (_response: Response) => {};
  const app = await skip(new Promise((resolve) => (answer = resolve)));
  fireEvent.press(screen.getByText('Add My Home'));
  await act(async () => {
    answer(jsonResponse(body, { status }));
    await delay(50);
  });
  expect(app.route()?.name).toBe(SCREEN.PROPERTY_ADDRESS_LOOKUP);
});
