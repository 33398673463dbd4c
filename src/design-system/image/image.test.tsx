import { act, render, screen } from '@testing-library/react-native';

import { Picture } from '@/platform/ui/picture';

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
  expect(picture().source).toBe('logo.png');
});
