import { fireEvent, render, screen } from '@testing-library/react-native';

import { light } from '@/design-system/tokens';

import { Button, type ButtonProps } from './button';

test.each<[ButtonProps, number, number, number]>([
  [{}, 12, 24, 0],
  [{ size: 'medium' }, 8, 8, 4],
  [{ size: 'small' }, 7, 8, 8],
  [{ icon: 'close' }, 12, 12, 0],
  [{ icon: undefined, size: 'small' }, 7, 7, 8],
  [{ icon: 'close', size: 32 }, 12, 12, 0],
  [{ icon: 'close', size: 'small', iconSize: 40 }, 0, 0, 8],
])('%j is padded %d by %d and reaches %d further', (props, paddingVertical, paddingHorizontal, slop) => {
  render(<Button {...props}>Go</Button>);

  expect(screen.getByRole('button')).toHaveStyle({ paddingVertical, paddingHorizontal });
  expect(screen.getByRole('button')).toHaveProp('hitSlop', { top: slop, bottom: slop });
});

test.each<[ButtonProps, string, string]>([
  [{}, light.buttonPrimaryBackgroundDefault, light.buttonPrimaryTextDefault],
  [{ disabled: true }, light.buttonBackgroundDisabled, light.palette.neutral5],
  [{ variant: 'neutral', disabled: true }, light.graphicBackgroundAccent, light.graphicIconsDefault],
  [{ variant: 'outlined', disabled: true, fontColor: 'red' }, 'transparent', 'red'],
])('%j is drawn on %s in %s', (props, backgroundColor, color) => {
  render(<Button {...props}>Go</Button>);

  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Go')).toHaveStyle({ color });
});

test('the spinner of a button that is saving can be seen on the disabled background', () => {
  render(<Button loading disabled />);

  expect(screen.getByTestId('loading-spinner')).toHaveProp('color', light.palette.neutral5);
});

test('a loading button hides its label but keeps its name, and only disabling stops presses', () => {
  const onPress = jest.fn();
  const button = (disabled: boolean) => (
    <Button loading disabled={disabled} onPress={onPress}>
      Save
    </Button>
  );
  render(button(false));
  fireEvent.press(screen.getByRole('button', { name: 'Save', busy: true }));
  screen.rerender(button(true));
  fireEvent.press(screen.getByTestId('loading-spinner'));

  expect(screen.queryByText('Save')).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a button that has loaded takes back that it is busy', () => {
  render(<Button>Save</Button>);
  expect(screen.getByRole('button')).toHaveProp(
    'accessibilityState',
    expect.objectContaining({ busy: false }),
  );
});

test('a side icon takes a press only when it has an action of its own', () => {
  const [onPress, onPressIcon] = [jest.fn(), jest.fn()];
  const button = (props?: ButtonProps) => (
    <Button endIcon="close" onPress={onPress} {...props}>
      Oxford
    </Button>
  );
  render(button({ onPressIcon }));
  fireEvent.press(screen.getByTestId('end-icon'));
  expect([onPress.mock.calls.length, onPressIcon.mock.calls.length]).toEqual([0, 1]);

  screen.rerender(button());
  fireEvent.press(screen.getByTestId('end-icon'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
