import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from '@/design-system/button';

import { RecyclingList } from '.';

test('a row that is reused for another item takes its press, also while that on the first is carried out', () => {
  const save = jest.fn(() => new Promise(() => {}));
  const draw = (item: string) => (
    <RecyclingList
      data={[item]}
      keyExtractor={(key) => key}
      renderItem={() => <Button onPress={save}>Save</Button>}
    />
  );
  const press = () => fireEvent.press(screen.getByText('Save'));
  render(draw('first'));
  const button = screen.getByText('Save');
  press();
  press();
  expect(save).toHaveBeenCalledTimes(1);

  screen.rerender(draw('second'));
  expect(screen.getByText('Save')).toBe(button);
  press();
  press();
  expect(save).toHaveBeenCalledTimes(2);
});
