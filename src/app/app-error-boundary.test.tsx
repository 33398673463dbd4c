/*
 * Draws the boundary around a child that throws for as long as a flag is set, so both tests begin
 * at the crash page. A test has to clear the flag before it presses the button that leads back, or
 * the child throws again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/design-system/text';
import { captureFeedback } from '@/services/crash-reporting';
import { logger } from '@/utils/logger';

import { AppErrorBoundary } from './app-error-boundary';

// The test reads the calls of this mock to see what a bug report would send.
jest.mock('@/services/crash-reporting', () => ({ captureFeedback: jest.fn() }));
jest.mock('@/services/analytics', () => ({ trackEvent: jest.fn(), findAnonymousId: () => 'anon' }));

/**
 * Content reads this while it renders, so a change shows only once the boundary draws its children
 * again.
 */
let isBroken: boolean;

function Content() {
  if (isBroken) throw new Error('broken');
  return <Text>Working</Text>;
}

/**
 * Leaves the field after writing, as a user would, before a test looks for the message.
 */
function type(text: string) {
  const input = screen.getByTestId('bug-report-feedback-input');
  fireEvent.changeText(input, text);
  fireEvent(input, 'blur');
}

const submitButton = () => screen.getByRole('button', { name: 'Submit' });

beforeEach(() => {
  isBroken = true;
  // React also writes an error that a boundary caught to the console, which would fill the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Has to come before `render`, since the crash is reported during it.
  jest.spyOn(logger, 'captureException');
  render(
    <AppErrorBoundary>
      <Content />
    </AppErrorBoundary>,
  );
});

afterEach(() => jest.restoreAllMocks());

test('a crash is reported once, and "Try again" works when its cause is gone', () => {
  expect(logger.captureException).toHaveBeenCalledTimes(1);
  expect(logger.captureException).toHaveBeenCalledWith(expect.any(Error), {
    componentStack: expect.stringContaining('Content'),
  });
  // The cause is still there, so the child throws anew and the page returns. That is a second
  // report, which is why the count is checked above.
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Working')).toBeOnTheScreen();
});

test('a bug report needs 15 to 500 characters, and leads back to the app', () => {
  fireEvent.press(screen.getByText('Report a bug'));
  fireEvent.press(screen.getByText('Never mind, go back'));
  fireEvent.press(screen.getByText('Report a bug'));
  expect(submitButton()).toBeDisabled();

  // 14 and 501 lie one outside the limits. Emptying the field must ask for a text, not for 15
  // characters.
  for (const [length, problem] of [
    [14, 'Please enter at least 15 characters'],
    [501, 'Please enter no more than 500 characters'],
    [0, 'This field is required'],
  ] as const) {
    type('x'.repeat(length));
    expect(screen.getByText(problem)).toBeOnTheScreen();
    expect(submitButton()).toBeDisabled();
  }

  // Exactly 15, the shortest message that is accepted.
  const message = 'x'.repeat(15);
  type(message);
  fireEvent.press(submitButton());
  expect(captureFeedback).toHaveBeenCalledWith({ message, tags: { category: 'bug', anonymousId: 'anon' } });
  expect(screen.getByText('Thank you for your feedback')).toBeOnTheScreen();

  isBroken = false;
  fireEvent.press(screen.getByText('Done'));
  expect(screen.getByText('Working')).toBeOnTheScreen();
});
