import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MARKETING_PARTNERS_ENTRY_ID } from '@/config';
import { goBack, navigate, SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { pressTwice } from '@test/sign-in';

jest.useFakeTimers();

const STORED = { updateUserConsents: true };

const open = (showFirstPartyOptIn: boolean, options: RenderOptions) =>
  renderScreen(
    SCREEN.MARKETING_PREFERENCES,
    { hasMyHomeProperty: true, showFirstPartyOptIn },
    { user: {}, ...options },
  );

test.each([
  [false, [], { 23: false, 26: false }],
  [true, [/new homes/], { 23: true, 26: false, 22: true }],
  [true, [/partner offers/, /I do not wish/], { 23: false, 26: true, 22: false }],
])('with the opt-out offered: %s and %s ticked, it sends %j', async (isOffered, ticks, agreed) => {
  const { sent, route } = await open(isOffered, { answers: { updateUserConsents: STORED } });
  for (const name of ticks) {
    fireEvent.press(screen.getByRole('checkbox', { name }));
    expect(screen.getByRole('checkbox', { name })).toBeChecked();
  }
  expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(ticks.length);
  await pressTwice('Continue');

  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  const byId = new Map(Object.entries(agreed));
  const consents = [23, 26, 22].slice(0, byId.size).map((id) => ({ id, agreed: byId.get(String(id)) }));
  expect(sent('updateUserConsents')).toEqual([{ input: { consents, isLegacyConsents: false } }]);
});

test('whoever comes back from the next questions sends only what they change', async () => {
  const answers = { updateUserConsents: STORED };
  const { sent, route } = await open(true, { answers, flags: [AmplitudeFlag.MY_SITUATION] });
  for (const change of [undefined, undefined, /partner offers/]) {
    if (change) fireEvent.press(screen.getByRole('checkbox', { name: change }));
    await pressTwice('Continue');
    await waitFor(() => expect(route()?.name).toBe(SCREEN.MY_SITUATION));
    act(goBack);
    await passTime(1000);
  }
  expect(sent('updateUserConsents')).toMatchObject([
    { input: { consents: [{ id: 23 }, { id: 26 }, { id: 22, agreed: true }] } },
    { input: { consents: [{ id: 26, agreed: true }] } },
  ]);
});

test.each([[{ updateUserConsents: false }], [FAILS]])(
  'a failure is told, and a retry goes on (%#)',
  async (answer) => {
    const answers = { updateUserConsents: answer };
    const { route, sent } = await open(false, { answers, flags: [AmplitudeFlag.MY_SITUATION] });
    await pressTwice('Continue');
    await screen.findByText('Something went wrong. Please try again.');

    answers.updateUserConsents = STORED;
    await pressTwice('Continue');
    await waitFor(() =>
      expect(route()).toMatchObject({ name: SCREEN.MY_SITUATION, params: { hasMyHomeProperty: true } }),
    );
    const [inVain, again] = sent('updateUserConsents');
    expect(again).toEqual(inVain);
  },
);

test('choices that the server holds by now have been stored, though the answer was lost', async () => {
  const emailPreferences = [
    { name: 'email_new_homes_offers', selected: true },
    { name: 'email_offers', selected: false },
  ];
  const answers: NonNullable<RenderOptions['answers']> = {
    updateUserConsents() {
      answers.fetchUser = { user: { ...TEST_USER, emailPreferences } };
      return { updateUserConsents: null };
    },
  };
  const { route } = await open(false, { answers });
  fireEvent.press(screen.getByRole('checkbox', { name: /new homes/ }));
  await pressTwice('Continue');
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
});

test('a user who opened the terms meanwhile is left to read them', async () => {
  const answers: RenderOptions['answers'] = {
    updateUserConsents() {
      navigate(SCREEN.LEGAL_SCREEN, { path: 'terms' });
      return STORED;
    },
  };
  const { route } = await open(false, { answers });
  await pressTwice('Continue');
  await passTime(100);
  expect(route()?.name).toBe(SCREEN.LEGAL_SCREEN);
});

test('partner lists that could not be loaded say so', async () => {
  await open(false, { answers: { fetchPartnerLists: FAILS } });
  fireEvent.press(screen.getByText('Partner offers'));
  await screen.findByText(/^Sorry, something went wrong/);
});

test('one partner list can fail while the other names everybody, nested or not', async () => {
  const text = (value: string) => ({ nodeType: 'text', value });
  const content = [
    { nodeType: 'list', content: [text('Nusk'), text(''), 7, { nodeType: 'list', content: text('Tern') }] },
  ];
  const partners = { __typename: 'ComponentRichText', content: { __typename: 'RichText', content } };
  const missing = { __typename: 'CMSError', errorCode: 'ENTRY_NOT_FOUND' };
  const find = (id: unknown) => (id === MARKETING_PARTNERS_ENTRY_ID ? partners : missing);
  const fetchPartnerLists = ({ newHomesDevelopersId, marketingPartnersId }: Record<string, unknown>) =>
    Response.json({
      data: { newHomesDevelopers: find(newHomesDevelopersId), marketingPartners: find(marketingPartnersId) },
    });
  await open(false, { answers: { fetchPartnerLists } });
  fireEvent.press(screen.getByText('Partner offers'));
  const names = await screen.findAllByText(/^•/);
  expect(names.map(({ props }) => props.children)).toEqual(['• Nusk', '• Tern']);

  fireEvent.press(screen.getByText('New homes developers'));
  await screen.findByText('Sorry, something went wrong when fetching our list of marketing partners.');
});
