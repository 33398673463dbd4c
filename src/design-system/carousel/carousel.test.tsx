import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { navigate, SCREEN, type ImageViewerRouteParams } from '@/navigation';

import { Carousel } from '.';

jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), navigate: jest.fn() }));

const WIDTH = 400;
const photos = (home: string, count = 5) =>
  Array.from({ length: count }, (_, index) => `/${home}/${index}.jpg`);

const countPhotos = () => screen.queryAllByTestId('carousel-image').length;
const counter = () => screen.getByTestId('carousel-counter-text');

function scrollTo(pages: number) {
  const list = screen.getByTestId('carousel');
  fireEvent(list, 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  fireEvent.scroll(list, {
    nativeEvent: { contentOffset: { x: pages * WIDTH }, layoutMeasurement: { width: WIDTH } },
  });
}

test('shows the placeholder and no counter without photos', () => {
  render(<Carousel uris={[]} />);

  expect(screen.getByTestId('carousel-placeholder-image')).toBeOnTheScreen();
  expect(screen.queryByTestId('carousel-counter')).toBeNull();
});

test('draws one photo until it is swiped, then only the neighbours', () => {
  render(<Carousel uris={photos('a', 20)} testID="photos" />);
  expect(countPhotos()).toBe(1);

  // Most touches scroll the list around the photos.
  fireEvent(screen.getByTestId('photos'), 'touchStart');
  scrollTo(0);
  expect(countPhotos()).toBe(1);

  scrollTo(0.1);
  expect(countPhotos()).toBe(2);

  scrollTo(7);
  expect(countPhotos()).toBe(3);
});

test('reports a page once more than half of it is in view', () => {
  const onSwipeImage = jest.fn();
  render(<Carousel uris={photos('a')} onSwipeImage={onSwipeImage} />);

  [0.4, 0.6, 0.7, 0].forEach(scrollTo);
  expect(onSwipeImage.mock.calls).toEqual([[1], [0]]);
});

test('starts again, with one photo, when it is recycled', () => {
  const onSwipeImage = jest.fn();
  render(<Carousel uris={photos('a')} onSwipeImage={onSwipeImage} />);
  scrollTo(3);
  expect(counter()).toHaveTextContent('4/5');
  const { scrollTo: move } = screen.UNSAFE_getByType(ScrollView).instance as { scrollTo: jest.Mock };
  move.mockClear();

  screen.rerender(<Carousel uris={photos('b', 3)} onSwipeImage={onSwipeImage} />);
  expect(move.mock.calls).toEqual([[{ x: 0, animated: false }]]);
  scrollTo(0);
  expect(counter()).toHaveTextContent('1/3');
  expect(countPhotos()).toBe(1);
  expect(onSwipeImage.mock.calls).toEqual([[3]]);
});

test.each([
  ['the same photos are loaded again', 'a', 'a', undefined],
  ['named photos come in another size', 'small', 'large', 'photos'],
])('stays on its photo when %s', (_, before, after, keptAs) => {
  render(<Carousel uris={photos(before)} keptAs={keptAs} />);
  scrollTo(3);

  screen.rerender(<Carousel uris={photos(after)} keptAs={keptAs} />);
  expect(counter()).toHaveTextContent('4/5');
});

test('opens the viewer on its page, and follows where that closes', async () => {
  const uris = photos('a');
  render(<Carousel uris={uris} enableFullScreenMode />);
  scrollTo(2);

  await act(async () => fireEvent.press(screen.getByLabelText('Image 3 of 5')));
  expect(navigate).toHaveBeenCalledWith(SCREEN.IMAGE_VIEWER, expect.objectContaining({ index: 2, uris }));

  const { onClose } = jest.mocked(navigate).mock.lastCall![1] as ImageViewerRouteParams;
  act(() => onClose!(4, 4 * WIDTH));
  expect(counter()).toHaveTextContent('5/5');
});
