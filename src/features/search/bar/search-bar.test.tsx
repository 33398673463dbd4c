import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useActiveSearch } from '@/state/active-search';

import { SearchBar } from '.';
import { DEFAULT_SEARCH_BAR_PLACEHOLDER as PLACEHOLDER } from './constants';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('the display bar', () => {
  test.each([
    [{}, 'Oxford'],
    [{ value: 'Bath' }, 'Bath'],
    [{ value: '' }, PLACEHOLDER],
    [{ value: 'Bath', isValueHidden: true }, PLACEHOLDER],
  ])('with %j reads "%s" once Oxford is searched', (props, name) => {
    useActiveSearch.setState({ search: null });
    render(<SearchBar mode="display" onPress={jest.fn()} {...props} />);

    act(() => useActiveSearch.getState().setSearch({ geoLabel: 'Oxford' }));

    expect(screen.getByRole('button', { name })).toHaveTextContent(name);
  });

  test('keeps a press on its back button apart from a press on itself', () => {
    const [onPress, goBack] = [jest.fn(), jest.fn()];
    const start = { icon: 'chevronLeft', accessibilityLabel: 'Go back', onPress: goBack } as const;
    render(<SearchBar mode="display" value="Bath" adornment={{ start }} onPress={onPress} />);

    press('Go back');

    expect(goBack).toHaveBeenCalledTimes(1);
    expect(onPress).not.toHaveBeenCalled();
  });
});

test('the editable bar drops leading blanks, and offers to clear only what is there', () => {
  const onChangeText = jest.fn();
  const bar = (value: string) => <SearchBar mode="editable" value={value} onChangeText={onChangeText} />;
  render(bar(''), { wrapper: NavigationContainer });
  expect(screen.queryByRole('button')).toBeNull();

  fireEvent.changeText(screen.getByPlaceholderText(PLACEHOLDER), '  St ');
  screen.rerender(bar('St '));
  press('Clear search term');

  expect(onChangeText.mock.calls).toEqual([['St '], ['']]);
});
