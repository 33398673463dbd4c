import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { passTime } from '@test/pass-time';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';
import { pressTwice } from '@test/sign-in';

const PASS = "I'd prefer not to say";

const open = (hasMyHomeProperty = false, answers?: RenderOptions['answers']) =>
  renderScreen(SCREEN.MY_SITUATION, { hasMyHomeProperty }, { user: {}, answers });

async function choose(...labels: string[]) {
  for (const name of labels) {
    fireEvent.press(screen.getByRole('radio', { name }));
    await passTime(300);
  }
}

async function askAgainAbout(pill: string) {
  fireEvent.press(screen.getByText(pill));
  await passTime(300);
}

jest.useFakeTimers();

test.each([
  [['Rent a property'], 'I want to rent a property', false, SCREEN.SEARCH_HOME],
  [['Check the value of my home'], 'I want to check the value of my home', false, SCREEN.MY_HOME_ONBOARDING],
  [['Check the value of my home'], 'I want to check the value of my home', true, SCREEN.SEARCH_HOME],
  [['Buy a property', 'Yes'], "I'm a first-time buyer", false, SCREEN.SEARCH_HOME],
  [['Buy a property', 'No', 'Yes', 'Yes'], 'My property is on the market', false, SCREEN.MY_HOME_ONBOARDING],
  [['Buy a property', 'No', 'No', 'No'], 'I am not a property investor', false, SCREEN.MY_HOME_ONBOARDING],
  [['Sell a property', 'No', 'Yes'], 'I am looking to buy', true, SCREEN.SEARCH_HOME],
  [['Sell a property', 'Yes', 'Yes'], 'I am looking to buy', true, SCREEN.SEARCH_HOME],
  [
    ['Sell a property', PASS],
    `${PASS} whether my property is on the market`,
    false,
    SCREEN.MY_HOME_ONBOARDING,
  ],
  [['Other', 'No'], 'I am not a homeowner', false, SCREEN.SEARCH_HOME],
  [['Other', 'Yes'], 'I am a homeowner', false, SCREEN.MY_HOME_ONBOARDING],
])('%j ends with "%s" (has a home: %s) and leads to %s', async (labels, lastPill, hasHome, next) => {
  const { route, sent } = await open(hasHome);
  await choose(...labels);
  expect(screen.getByText(lastPill)).toBeTruthy();

  await pressTwice('Save and continue');
  await waitFor(() => expect(route()?.name).toBe(next));
  expect(sent('updateUserProfile')).toHaveLength(1);
});

test('the same answer again keeps the later ones, and another drops them', async () => {
  const { sent } = await open();
  await choose('Buy a property', 'No', 'Yes', 'Yes');

  await askAgainAbout("I'm not a first-time buyer");
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked();
  expect(screen.queryByText('Save and continue')).toBeNull();
  await choose('No');
  expect(screen.getByText('My property is on the market')).toBeTruthy();
  expect(screen.getByText('Save and continue')).toBeTruthy();

  await askAgainAbout("I'm not a first-time buyer");
  await choose('Yes');
  await pressTwice('Save and continue');
  await waitFor(() =>
    expect(sent('updateUserProfile')).toEqual([
      {
        userProfileInput: {
          situationWhatIsYourCurrentPropertyGoal: 'buy_a_property',
          situationAreYouAFirstTimeBuyer: 'yes',
        },
      },
    ]),
  );
});

test('a changed answer leads on, also through the same answer to the next question', async () => {
  await open();
  await choose('Buy a property', 'Yes');
  await askAgainAbout("I'm a first-time buyer");
  await choose('No', 'No');
  expect(screen.getByText('Are you a property investor?')).toBeTruthy();
});

test('a double tap does not answer the next question', async () => {
  await open();
  const tap = (name: string) =>
    fireEvent.press(screen.getByRole('radio', { name }), { nativeEvent: { pageX: 100, pageY: 300 } });
  tap('Buy a property');
  tap('Yes');
  expect(screen.getByText('Are you a first-time buyer?')).toBeTruthy();
});

test('a failed save says so and keeps the answers, which cannot be changed meanwhile', async () => {
  const updateUserProfile = () => delay(500).then(FAILS as () => object);
  const { toasts, route } = await open(false, { updateUserProfile });
  await choose('Rent a property');
  await pressTwice('Save and continue');
  await askAgainAbout('I want to rent a property');
  await waitFor(() => expect(toasts()).toMatchObject([{ type: 'error', heading: 'Something went wrong' }]));
  expect(route()?.name).toBe(SCREEN.MY_SITUATION);
  expect(screen.getByText('I want to rent a property')).toBeTruthy();
});

test('the questions can be skipped', async () => {
  const { route, sent } = await open();
  fireEvent.press(screen.getByText('Skip'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
  expect(sent('updateUserProfile')).toEqual([]);
});
