import { fireEvent, render, screen } from '@testing-library/react-native';

import { MapMiniCard } from './map-mini-card';
import { SearchCardContent } from './search-card-content';

const HOME = { title: '2 bed flat', priceLabel: '£250,000', attributes: { bedrooms: 2 } };

test.each([
  [false, 2],
  [true, 0],
])('disabled %s: presses on the card and on its body count %d times', (disabled, presses) => {
  const onPress = jest.fn();
  render(
    <MapMiniCard testID="card" disabled={disabled} onPress={onPress}>
      <SearchCardContent {...HOME} />
    </MapMiniCard>,
  );

  fireEvent.press(screen.getByTestId('card'));
  fireEvent.press(screen.getByText(HOME.title));

  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each([
  [[], 'PREMIUM'],
  [[{ content: 'Reduced' }], 'REDUCED'],
])('a premium listing with the tags %j shows %s alone', (tags, shown) => {
  render(<SearchCardContent {...HOME} tags={tags} isPremium />);
  expect(screen.getByTestId('listingStatus-tags')).toHaveTextContent(shown);
});
