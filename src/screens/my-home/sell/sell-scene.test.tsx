import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderScreen } from '@test/render-screen';

import { showHome } from '@/features/property/tracking';
import { SCREEN } from '@/navigation';

jest.mock('@/config/build', () => ({ ...jest.requireActual('@/config/build'), IS_DEV: false }));

test('a landlord without a push alert is nudged, and stays a landlord', async () => {
  const trackedProperty = { isTracked: true, relationship: 'LANDLORD', permissions: { ids: [] } };
  const answer = { property: { uprn: '1', trackedProperty } };
  const { sent } = await renderScreen(SCREEN.MY_HOME, undefined, {
    user: { trackedProperties: { total: 1, items: [answer] } },
    answers: { myHomeProperty: answer, property: answer },
    prepare: () => showHome('1'),
  });

  fireEvent.press(await screen.findByText('Turn on app notifications'));

  await waitFor(() =>
    expect(sent('saveTrackedProperty')).toMatchObject([
      { trackedProperty: { uprn: '1', relationship: 'LANDLORD' } },
    ]),
  );
});
