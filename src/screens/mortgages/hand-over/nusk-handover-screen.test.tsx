/*
 * Checks that the hand-over screen opens the right outside pages and reports the main click with
 * the home's uprn. Linking is mocked, so no page really opens.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { NUSK_ORIGIN, NUSK_PRIVACY_POLICY_URL, NUSK_TERMS_URL } from '@/config';
import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

test('the broker’s page opens with the campaign, and the home that led there is reported', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const answers = { property: { property: { uprn: '5' } } };
  const { events } = await renderScreen(SCREEN.NUSK_HANDOVER_SCREEN, { uprn: '5' }, { answers });

  fireEvent.press(screen.getByRole('button', { name: "Let's get started" }));

  // Comparing the whole list of calls also proves that one press opens one page.
  expect(openURL.mock.calls).toEqual([
    [`${NUSK_ORIGIN}/discovery?utm_source=partner&utm_medium=quarvo&utm_campaign=my_home_estimate_tab-app`],
  ]);
  // The report is not awaited by the press, so the test polls until it arrives.
  await waitFor(() =>
    expect(events('Nusk Outbound Click')).toMatchObject([
      { event_label: 'get_mortgage', taxonomy: { screen: 'mortgageComparisonNusk', uprn: '5' } },
    ]),
  );
});

test.each([
  ['privacy and policy', NUSK_PRIVACY_POLICY_URL],
  ['advisory services.', NUSK_TERMS_URL],
  ['Log in to Nusk', `${NUSK_ORIGIN}/login`],
])('"%s" opens %s', async (link, url) => {
  // Spying on a method that is already mocked can return the same mock. Clearing it keeps calls
  // from earlier tests out of the exact comparison below.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await renderScreen(SCREEN.NUSK_HANDOVER_SCREEN, { uprn: '5' });
  fireEvent.press(screen.getByText(link));
  expect(openURL.mock.calls).toEqual([[url]]);
});
