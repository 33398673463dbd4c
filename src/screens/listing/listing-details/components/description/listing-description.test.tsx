import { fireEvent, render, screen } from '@testing-library/react-native';

import { getBulletText } from './get-bullet-text';
import { ListingDescription } from './listing-description';

const FEATURES = {
  bullets: ['Kitchen &amp; diner'],
  flags: { tenure: { label: 'Freehold' }, furnishedState: { label: 'Furnished' } },
};

test.each([
  [undefined, []],
  [FEATURES, ['Freehold', 'Furnished', 'Kitchen &amp; diner']],
  [{ bullets: ['Garden', ''], flags: { tenure: null, furnishedState: null } }, ['Garden']],
])('the bullets of %j', (features, bullets) => {
  expect(getBulletText(features)).toEqual(bullets);
});

test('the description folds open and shut under the decoded bullets', () => {
  render(<ListingDescription features={FEATURES} detailedDescription="<p>Quiet street</p>" />);
  expect(screen.getByText('Kitchen & diner')).toBeOnTheScreen();
  expect(screen.queryByText('Quiet street')).toBeNull();

  fireEvent.press(screen.getByText('Read more'));
  expect(screen.getByText('Quiet street')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Read less'));
  expect(screen.queryByText('Quiet street')).toBeNull();
});

test('the full text shows at once, with nothing to fold it', () => {
  render(<ListingDescription detailedDescription="<p>Quiet street</p>" displayFullText />);

  expect(screen.getByText('Quiet street')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
