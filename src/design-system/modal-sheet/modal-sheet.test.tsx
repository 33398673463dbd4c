import BottomSheet from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { Text } from '@/design-system/text';

import { ModalSheet } from '.';

const onClose = jest.fn();

const sheet = (isOpen: boolean) => (
  <ModalSheet title="Savings" isOpen={isOpen} onClose={onClose}>
    <Text>Content</Text>
  </ModalSheet>
);

const library = () => screen.UNSAFE_getByType(BottomSheet).props;
const comeUp = () => act(() => void library().onAnimate(-1, 0));
const arriveDown = () => act(() => void library().onClose());

beforeEach(() => {
  onClose.mockReset().mockImplementation(() => screen.rerender(sheet(false)));
  render(sheet(true));
});

test.each([
  ['the close button', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['system back', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
])('%s asks to close once, and the content stays until the sheet is down', (_, close) => {
  comeUp();
  close();
  expect(screen.getByText('Content')).toBeOnTheScreen();

  arriveDown();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Content')).toBeNull();
});

test('a drag down closes it, and it opens again', () => {
  comeUp();
  arriveDown();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Content')).toBeNull();

  screen.rerender(sheet(true));
  expect(screen.getByText('Content')).toBeOnTheScreen();
});

test('closed by its owner before it has come up, it goes at once and reports nothing', () => {
  screen.rerender(sheet(false));

  expect(screen.queryByText('Content')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});
