import { render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { PhotoStrip } from './photo-strip';

test('a card that is given to another home begins at that home’s first photo', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const photosOf = (home: string) => [1, 2, 3].map((photo) => `/${home}/${photo}.jpg`);
  render(<PhotoStrip uris={photosOf('a')} />);
  scroll.mockClear();

  screen.rerender(<PhotoStrip uris={photosOf('a')} />);
  expect(scroll).not.toHaveBeenCalled();
  screen.rerender(<PhotoStrip uris={photosOf('b')} />);
  expect(scroll.mock.calls).toEqual([[{ offset: 0, animated: false }]]);
});
