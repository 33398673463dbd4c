import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/design-system/text';
import { getItem, setItem, StorageKeys } from '@/storage';

import { Tooltip, TooltipProvider } from '.';

const startApp = (onPress?: () => void) =>
  render(
    <TooltipProvider>
      <Tooltip id="alerts" content={<Text>Turn on alerts</Text>} onPress={onPress}>
        <Text>Bell</Text>
      </Tooltip>
    </TooltipProvider>,
  );

test.each([
  ['its bubble', 'Turn on alerts', 1],
  ['its close button', 'close tooltip', 0],
])('is gone for good after a tap on %s', (_, name, presses) => {
  setItem(StorageKeys.TOOLTIPS, { other: { isDismissed: true } });
  const onPress = jest.fn();
  const { unmount } = startApp(onPress);

  fireEvent.press(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryByTestId('tooltip')).toBeNull();
  expect(getItem(StorageKeys.TOOLTIPS)).toEqual({
    other: { isDismissed: true },
    alerts: { isDismissed: true },
  });

  unmount();
  startApp();
  expect(screen.queryByText('Turn on alerts')).toBeNull();
  expect(screen.getByText('Bell')).toBeOnTheScreen();
});
