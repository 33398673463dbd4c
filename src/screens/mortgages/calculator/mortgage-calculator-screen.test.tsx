import { screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

test.each([
  [undefined, '£270,000'],
  [350_000, '£350,000'],
  [-5, '£270,000'],
  [Infinity, '£270,000'],
])('a link that names the price %p starts at %s', async (price, shown) => {
  await renderScreen(SCREEN.MORTGAGE_CALCULATOR, { price });

  expect(await screen.findByDisplayValue(shown)).toBeOnTheScreen();
});
