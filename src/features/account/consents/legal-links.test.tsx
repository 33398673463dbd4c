/*
 * Opens a sign-in, a registration and an enquiry, and presses every legal link on each, to see
 * that its words and the page it opens agree.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack, SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const LISTING = {
  listingId: '5',
  title: '2 bed flat',
  displayAddress: 'Lime Walk',
  section: 'to-rent',
  pricing: null,
  analyticsTaxonomy: {},
};

test.each([
  ['a sign-in', 2, () => renderScreen(SCREEN.PASSWORD_AUTH, { authenticationType: 'sign-in' })],
  ['a registration', 3, () => renderScreen(SCREEN.PASSWORD_AUTH, { authenticationType: 'register' })],
  ['an enquiry', 3, () => renderScreen(SCREEN.CONTACT_AGENT, LISTING)],
])('under %s each of the %i links opens the page that it names', async (_, count, open) => {
  const { route } = await open();
  const links = await screen.findAllByRole('link', { name: /^(Terms|Privacy)/ });
  // Without the count, a notice that lost one of its links would still pass.
  expect(links).toHaveLength(count);

  for (const link of links) {
    fireEvent.press(link);
    const path = /^Terms/.test(link.props.children) ? 'terms' : 'privacy';
    expect(route()).toMatchObject({ name: SCREEN.LEGAL_SCREEN, params: { path } });
    // The links were found once, so each press has to start from the form again.
    act(goBack);
  }
});
