/*
 * Checks the feedback screens from the choice of a form to the report that leaves the app. The
 * tests cover the limits on a message, the feature choices with and without words of their own,
 * and the way to the help centre. What was sent is read from the mocked captureFeedback.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { captureFeedback } from '@/services/crash-reporting';
import { renderScreen } from '@test/render-screen';

import { HELP_CENTRE } from '../help-centre';

// Replaces captureFeedback alone and keeps the other members of the client as they are. The real
// module is fetched inside the factory because jest moves this call above the imports.
jest.mock('@/platform/vendors/sentry', () => {
  const { sentryClient } = jest.requireActual('@/platform/vendors/sentry');
  return { sentryClient: { ...sentryClient, captureFeedback: jest.fn() } };
});

const submit = () => screen.getByRole('button', { name: 'Submit' });
const choose = (label: string) => fireEvent.press(screen.getByText(label));

/**
 * The blur stands for the user leaving the field, after which the tests expect its complaint to be
 * on the screen.
 */
function write(message: string) {
  fireEvent.changeText(screen.getByTestId('feedback-input'), message);
  fireEvent(screen.getByTestId('feedback-input'), 'blur');
}

beforeEach(() => {
  jest.useFakeTimers();
  // The mock outlives a single test, so calls left from an earlier one would be counted again.
  jest.mocked(captureFeedback).mockClear();
});

test('a report takes 15 to 500 characters, and leads back to the Account tab', async () => {
  const { route } = await renderScreen(SCREEN.FEEDBACK, undefined);
  choose('Report a usability issue');

  // One character below the minimum, one above the maximum, and none at all. An empty field has a
  // message of its own rather than the one about 15 characters.
  for (const [length, rule] of [
    [14, 'Please enter at least 15 characters'],
    [501, 'Please enter no more than 500 characters'],
    [0, 'This field is required'],
  ] as const) {
    write('x'.repeat(length));
    expect(screen.getByText(rule)).toBeOnTheScreen();
    expect(submit()).toBeDisabled();
  }
  // 500 and 15 are the limits themselves, and both must be accepted.
  write('x'.repeat(500));
  expect(submit()).toBeEnabled();
  write('x'.repeat(15));
  fireEvent.press(submit());

  expect(jest.mocked(captureFeedback).mock.calls).toEqual([
    [{ message: 'x'.repeat(15), tags: { category: 'usability', anonymousId: 'anonymous-id' } }],
  ]);
  choose('Back to Account');
  expect(route()?.name).toBe(SCREEN.ACCOUNT);
});

test.each([
  ['Search filters', 'search_filters'],
  ['Other', 'other'],
])('a request for "%s" needs the user’s own words, and is sent in them', async (label, feature) => {
  await renderScreen(SCREEN.FEEDBACK_FORM, { category: 'feature', title: 'Request a feature' });
  choose(label);
  // The choice alone is not enough here, unlike "Dark mode", which can be sent without typing.
  expect(submit()).toBeDisabled();

  write('By the year of building');
  fireEvent.press(submit());
  expect(captureFeedback).toHaveBeenCalledWith({
    message: 'By the year of building',
    tags: { category: 'feature', feature, anonymousId: 'anonymous-id' },
  });
});

test('text that another choice has hidden is neither checked nor sent, and is still there later', async () => {
  await renderScreen(SCREEN.FEEDBACK_FORM, { category: 'feature', title: 'Request a feature' });
  expect(submit()).toBeDisabled();
  choose('Other');
  // Nine characters, below the minimum of 15, so the text blocks the button for as long as its
  // field is shown.
  write('Too short');
  expect(submit()).toBeDisabled();

  // Hides the field. The message is now built from the choice, so the short text no longer counts
  // against it.
  choose('Dark mode');
  expect(submit()).toBeEnabled();
  choose('Search filters');
  expect(screen.getByDisplayValue('Too short')).toBeOnTheScreen();

  choose('Dark mode');
  fireEvent.press(submit());
  expect(captureFeedback).toHaveBeenCalledWith({
    message: 'Feature Request - dark_mode',
    tags: { category: 'feature', feature: 'dark_mode', anonymousId: 'anonymous-id' },
  });
});

test('a complaint is led to the help centre', async () => {
  const { route } = await renderScreen(SCREEN.FEEDBACK, undefined);
  // The dot in the pattern matches whatever character keepTogether puts between the two words.
  fireEvent.press(screen.getByText(/^Help.centre/));
  expect(route()).toMatchObject({ name: SCREEN.WEB_VIEW, params: HELP_CENTRE });
});
