import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { FAILS, renderScreen } from '@test/render-screen';
import { fill, pressTwice, sendByKeyboard } from '@test/sign-in';

const FAILURE = 'We had trouble sending you the reset password email, please retry.';

test.each([
  [{ forgotUserPassword: true }, 'Please check your email'],
  [{ forgotUserPassword: false }, FAILURE],
  [FAILS, FAILURE],
])('the answer %j shows "%s"', async (forgotUserPassword, text) => {
  const { sent } = await renderScreen(SCREEN.FORGOT_PASSWORD_SCREEN, undefined, {
    answers: { forgotUserPassword },
  });
  expect(screen.getByRole('button', { name: 'Change password' })).toBeDisabled();
  await fill('Email', 'ada@example');
  expect(screen.getByRole('button', { name: 'Change password' })).toBeDisabled();

  await fill('Email', ' ada@example.com ');
  await pressTwice('Change password');
  await screen.findByText(text);
  expect(sent('forgotUserPassword')).toEqual([{ input: { email: 'ada@example.com' } }]);
});

test('after the e-mail has been sent it leads back', async () => {
  const { route } = await renderScreen(SCREEN.FORGOT_PASSWORD_SCREEN, undefined, {
    answers: { forgotUserPassword: { forgotUserPassword: true } },
  });
  await fill('Email', 'ada@example.com');
  await sendByKeyboard('Email');
  fireEvent.press(await screen.findByText('Go back to my account'));
  expect(route()?.name).not.toBe(SCREEN.FORGOT_PASSWORD_SCREEN);
});
