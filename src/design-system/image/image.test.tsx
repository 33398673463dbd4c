import { act, render, screen } from '@testing-library/react-native';
import { Image as ExpoImage } from 'expo-image';

import { Picture } from '@/platform/ui/picture';
import { renewShown } from '@/services/network';
import { delay } from '@/utils/async';

import { Image } from './image';
import { imageRegistry } from './image-registry';

const picture = () => screen.UNSAFE_getByType(Picture).props;

test('a photo that fails gives way to the drawing, until its frame gets another', () => {
  render(<Image source="a.jpg" />);
  act(() => void picture().onError());
  expect(picture().source).toBe(imageRegistry.imagePlaceHolderSimple);

  screen.rerender(<Image source="b.jpg" />);
  expect(picture().source).toBe('b.jpg');
});

test('nothing stands in for a logo', () => {
  render(<Image source="logo.png" contentFit="contain" />);
  act(() => void picture().onError?.());
  expect(picture().source).toBeUndefined();
});

test.each([
  ['a photo', 'cover'],
  ['a logo', 'contain'],
] as const)('%s that has failed comes once it can be had', async (_what, contentFit) => {
  render(<Image source="a.jpg" contentFit={contentFit} />);
  act(() => void picture().onError());
  for (const hasCome of [false, true]) {
    expect(picture().source).not.toBe('a.jpg');
    jest.spyOn(ExpoImage, 'prefetch').mockResolvedValueOnce(hasCome);
    renewShown();
    await act(() => delay(10));
  }
  expect(picture().source).toBe('a.jpg');
});
