import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';

import { KeyboardAvoidingView } from './keyboard-avoiding-view';

const HEADER = 100;
const WINDOW = 800;
const KEYBOARD = 300;

test('below a header, the content ends where the keyboard begins', async () => {
  render(
    <KeyboardAvoidingView>
      <View testID="content" />
    </KeyboardAvoidingView>,
  );
  const [outer, inner] = screen.UNSAFE_getAllByType(View);
  const layout = { x: 0, y: 0, width: 400, height: WINDOW - HEADER };
  const layOut = (view?: typeof outer) =>
    act(async () => view?.props.onLayout({ nativeEvent: { layout }, persist() {} }));

  outer?.instance.measureInWindow.mockImplementation((report: (x: number, y: number) => void) =>
    report(0, HEADER),
  );
  await layOut(outer);
  await layOut(inner);
  await act(async () =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: WINDOW - KEYBOARD } }),
  );

  expect(screen.getByTestId('content').parent?.parent).toHaveStyle({ paddingBottom: KEYBOARD });
});
