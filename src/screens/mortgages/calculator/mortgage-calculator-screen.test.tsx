import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, SCREEN } from '@/navigation';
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

test('a link that names another price starts anew from that one', async () => {
  await renderScreen(SCREEN.MORTGAGE_CALCULATOR, { price: 350_000 });
  fireEvent.changeText(await screen.findByDisplayValue('£350,000'), '£360,000');
  act(() => navigate(SCREEN.MORTGAGE_CALCULATOR, { price: 410_000 }));

  expect(await screen.findByDisplayValue('£410,000')).toBeOnTheScreen();
});
