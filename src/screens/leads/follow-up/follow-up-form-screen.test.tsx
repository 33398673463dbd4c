import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Linking, type TextProps } from 'react-native';

import { NUSK_ORIGIN, ZAVOV_ORIGIN } from '@/config';
import { inTabs, navigationRef, reset, SCREEN, type RootRoute } from '@/navigation';
import { storage, StorageKeys } from '@/storage';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

import { isDiroridiGroupId } from '../follow-up-gate';
const LISTING = {
  listingId: '5',
  agent: 'Lyle',
  branchId: 12,
  uprn: '100',
  section: 'for-sale',
  pricing: null,
};

const open = (groupId: number | null = 2) => renderScreen(SCREEN.FOLLOW_UP_FORM, { ...LISTING, groupId });

async function answer(...labels: string[]) {
  for (const label of labels) {
    fireEvent.press(screen.getByText(label));
    await passTime(300);
  }
}

const START = ["I'm just getting started", 'As soon as possible'];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('confirms the lead, closes the gate and reports each step on the way to similar homes', async () => {
  const { toasts, events, route, sent } = await open();
  expect(toasts()).toMatchObject([{ text: 'Lyle should contact you in the next 24 hours.' }]);
  expect(storage.getNumber(StorageKeys.FOLLOW_UP_FORM_STORAGE_KEY)).toBeGreaterThan(0);

  await answer(...START, 'No');
  expect(screen.getByText('3/4')).toBeOnTheScreen();
  await answer('Submit');

  expect(route()?.name).toBe(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS);
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  expect(sent('getSimilarListings')).toEqual([{ uprn: '100' }]);
  expect(JSON.stringify(events('Form Shown')).match(/\b(step|follow_up|serious_buyer)\w+/g)).toEqual([
    'follow_up_form_shown',
    'serious_buyer_buying_journey',
    'stepbuyerIntent_buyerIntent_gettingStarted',
    'serious_buyer_time_frame',
    'stepbuyerTimeFrame_buyerTimeFrame_asap',
    'serious_buyer_consider_mortgage',
    'stepconsiderMortgage_considerMortgage_no',
    'follow_up_form_success',
  ]);
});

it('goes back to a cleared question, and asks again what came after it', async () => {
  await open();
  await answer(...START, 'No', 'Yes', 'Yes');
  fireEvent.press(screen.getByLabelText('Go back'));

  expect(screen.getByText('3/4')).toBeOnTheScreen();
  expect(screen.queryByText('Submit')).toBeNull();
  expect(screen.queryByRole('button', { name: /Yes|No/, selected: true })).toBeNull();

  await answer('Yes');
  expect(screen.getByText('4/4')).toBeOnTheScreen();
  expect(screen.queryByText('Submit')).toBeNull();
});

it('leads TalkBack to each question once, also when its answer changes', async () => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await open();
  await passTime(100);
  await answer(...START, 'No', 'Yes', 'No');

  const texts = lead.mock.calls.map(([text]) => (text as unknown as { props: TextProps }).props.children);
  expect(texts).toEqual([
    'Where are you up to in your home buying journey?',
    'How soon are you hoping to buy?',
    'Will you be using a mortgage for your home purchase?',
    'Have you already got a Mortgage in Principle?',
  ]);
});

it('does not let a double tap answer the next question', async () => {
  await open();
  await answer(...START);
  const tap = () => fireEvent.press(screen.getByText('Yes'), { nativeEvent: { pageX: 100, pageY: 600 } });
  tap();
  tap();

  expect(screen.getByText('4/4')).toBeOnTheScreen();
  expect(screen.queryByText('Submit')).toBeNull();
});

it.each<[string, RootRoute[]]>([
  ['nothing', []],
  ["another home's page", [{ name: SCREEN.LISTING_DETAILS, params: { listingId: '9' } }]],
])('asks before it is closed, and gives its place to the listing with %s below', async (_, below) => {
  await open();
  const followUp = { name: SCREEN.FOLLOW_UP_FORM, params: { ...LISTING, groupId: 2 } };
  act(() => reset(inTabs(SCREEN.SEARCH_HOME), ...below, followUp));
  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  fireEvent.press(await screen.findByText("Show I'm a serious buyer"));
  await passTime(300);
  expect(screen.queryByText('Exit anyway')).toBeNull();

  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  fireEvent.press(await screen.findByText('Exit anyway'));
  await passTime(300);

  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: SCREEN.TABS },
    ...below,
    { name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } },
  ]);
});

it('knows the agents with a broker of their own', () => {
  const groupIds = Array.from({ length: 400 }, (_, id) => id);
  expect(groupIds.filter(isDiroridiGroupId)).toEqual([1, 8, 9, 36, 131, 149, 349]);
});

const NUSK = `${NUSK_ORIGIN}/get-started?utm_source=partner&utm_medium=quarvo&utm_campaign=quarvo_seriousbuyer`;
const ZAVOV = 'utm_source=quarvo&utm_medium=seriousbuyer&utm_campaign';

it.each([
  [2, 'No', 'Free Mortgage in Principle', `${NUSK}_no_mip_app&utm_content=quarvo_5`, 1],
  [2, 'No', 'Mortgage in Principle (MIP)', `${NUSK}_no_mip_app&utm_content=quarvo_5`, 1],
  [null, 'Yes', 'Continue to Nusk Mortgages', `${NUSK}_mip_app&utm_content=quarvo_5`, 0],
  [8, 'No', 'Get personalised advice', `${ZAVOV_ORIGIN}?${ZAVOV}=nomip_app&brandId=8`, 0],
  [349, 'Yes', 'Book a call back', `${ZAVOV_ORIGIN}/book-an-appointment?${ZAVOV}=hasmip_app&brandId=349`, 0],
])('sends group %s, mortgage in principle %s, to "%s"', async (groupId, hasOne, button, link, clicks) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true).mockClear();
  const { events, route } = await open(groupId);
  await answer(...START, 'Yes', hasOne, 'Submit', button);

  const isZavov = link.startsWith(ZAVOV_ORIGIN);
  expect(openURL.mock.calls).toEqual([[link]]);
  expect(screen.queryByText(/may be repossessed/) !== null).toBe(isZavov);
  await waitFor(() => expect(events('Nusk Outbound Click')).toHaveLength(clicks));
  expect(events('Module Shown')).toHaveLength(isZavov ? 1 : 0);
  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  expect(await screen.findByText('Continue reading')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Exit anyway'));
  await passTime(300);
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } });
  // What has been answered does not come back.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});
