import { act, fireEvent, screen } from '@testing-library/react-native';

import { TEST_USER } from './render-screen';
import { typeInto } from './type-into';

export const SUCCESS = {
  __typename: 'AuthnSuccess',
  authType: 'SIGNIN',
  user: { userId: 7, nextBestAction: null },
};

export const refusal = (errorCode: string, userErrorMessage: string | null = null) => ({
  __typename: 'AuthError',
  errorCode,
  userErrorMessage,
});

/** The answers of a server that knows the user once a sign-in has been accepted. */
export const AFTER_SIGN_IN = { fetchUserWithLists: { user: { ...TEST_USER, savedSearches: [] } } };

export const fill = (label: string, text: string) =>
  act(async () => typeInto(screen.getByLabelText(label), text));

export const sendByKeyboard = (label: string) =>
  act(async () => fireEvent(screen.getByLabelText(label), 'submitEditing'));

/** Every press is a double one: no button of these forms may send twice. */
export function pressTwice(name: string) {
  const button = screen.getByRole('button', { name });
  return act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}
