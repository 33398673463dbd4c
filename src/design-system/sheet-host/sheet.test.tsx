import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  createRef,
  useEffect,
  useImperativeHandle,
  useState,
  type ComponentType,
  type PropsWithChildren,
  type Ref,
} from 'react';

import {
  GlobalSheetProvider,
  openSheet,
  useSheetManager,
  type SheetManager,
  type SheetTable,
} from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { useBack } from '@/platform/system/back-button';

import { SheetHost } from '.';

type KitProps = PropsWithChildren<{
  ref: Ref<object>;
  backdropComponent: ComponentType;
  onAnimate: (from: number, to: number) => void;
  onClose: () => void;
}>;

const mockKit = { props: {} as KitProps, close: jest.fn(), snapToIndex: jest.fn() };

function MockSheet(props: KitProps) {
  mockKit.props = props;
  useImperativeHandle(props.ref, () => mockKit);
  return (
    <>
      <props.backdropComponent />
      {props.children}
    </>
  );
}

jest.mock('@/platform/system/back-button', () => ({ useBack: jest.fn() }));
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  default: MockSheet,
  BottomSheetBackdrop: ({ children }: PropsWithChildren) => children,
  useBottomSheet: () => mockKit,
}));

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    greeting?: { name: string };
  }
}

const hideOwn = new Map<string, () => void>();

function Greeting({ name }: { name: string }) {
  const { hideSheet } = useSheetManager();
  const [first] = useState(name);
  useEffect(() => void hideOwn.set(name, hideSheet));
  return <Text>{`Hello ${first}`}</Text>;
}

const sheets: Partial<SheetTable> = { greeting: { title: 'Greetings', getContent: () => Greeting } };

const manager = createRef<SheetManager>();

function Opener() {
  const sheetManager = useSheetManager();
  useImperativeHandle(manager, () => sheetManager);
  return null;
}

function open(name: string, onHide?: () => void) {
  act(() => manager.current!.showSheet('greeting', { payload: { name } }, onHide));
  act(() => mockKit.props.onAnimate(-1, 0));
}

const startClosing = () => act(() => mockKit.props.onAnimate(0, -1));
const reportClosed = () => act(() => mockKit.props.onClose());

beforeEach(() => {
  jest.clearAllMocks();
  render(
    <GlobalSheetProvider sheets={sheets} Host={SheetHost}>
      <Opener />
    </GlobalSheetProvider>,
  );
});

test.each([
  ['greeting', { payload: { name: 'Ada' } }, 'Greetings', true],
  ['greeting', { payload: { name: 'Ada' }, title: 'Welcome' }, 'Welcome', true],
  ['greeting', { payload: { name: 'Ada' }, title: '' }, undefined, true],
  ['greeting', {}, 'Greetings', false],
  ['unknown', { payload: { name: 'Ada' } }, 'Actions', false],
])('shows %s with %j under the title %s', (id, options, title, hasContent) => {
  act(() => manager.current!.showSheet(id as never, options as never));

  expect(screen.queryByTestId('action-sheet-header-title')?.props.children).toBe(title);
  expect(screen.queryByText('Hello Ada') !== null).toBe(hasContent);
});

test.each([
  ['the close button', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['a press beside it', () => fireEvent.press(screen.getByLabelText('Dismiss', { hidden: true }))],
  ['system back', () => act(() => void jest.mocked(useBack).mock.lastCall![1]())],
])('closes by %s, and runs onHide once it is down', (_, close) => {
  const onHide = jest.fn();
  open('Ada', onHide);

  close();
  expect(mockKit.close).toHaveBeenCalledTimes(1);
  expect(onHide).not.toHaveBeenCalled();

  reportClosed();
  reportClosed();
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Hello Ada')).toBeNull();
});

test('goes down even when its content grows on the way', () => {
  open('Ada');
  act(() => manager.current!.hideSheet());
  act(() => mockKit.props.onAnimate(0, 0));

  expect(mockKit.close).toHaveBeenCalledTimes(2);
});

test('replaces an open sheet and drops its onHide', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  open('Ada', first);
  open('Bob', second);
  expect(screen.getByText('Hello Bob')).toBeOnTheScreen();

  startClosing();
  reportClosed();
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('contents close their own sheet only, and never pass on what they hold to the next one', () => {
  open('Ada');
  open('Bob');
  expect(screen.getByText('Hello Bob')).toBeOnTheScreen();

  act(() => hideOwn.get('Ada')!());
  expect(mockKit.close).not.toHaveBeenCalled();
  act(() => hideOwn.get('Bob')!());
  expect(mockKit.close).toHaveBeenCalledTimes(1);
});

test('keeps the new sheet when the old one reports late that it closed', () => {
  const onHide = jest.fn();
  open('Ada');
  startClosing();
  open('Bob', onHide);
  reportClosed();

  expect(screen.getByText('Hello Bob')).toBeOnTheScreen();
  expect(mockKit.snapToIndex).toHaveBeenCalledWith(0);
  expect(onHide).not.toHaveBeenCalled();
});

test('lets onHide open the next sheet, and brings that one up', () => {
  open('Ada', () => manager.current!.showSheet('greeting', { payload: { name: 'Bob' } }));
  startClosing();
  reportClosed();

  expect(screen.getByText('Hello Bob')).toBeOnTheScreen();
  expect(mockKit.snapToIndex).toHaveBeenCalledWith(0);
});

test('removes a sheet that is hidden before it has appeared', () => {
  act(() => manager.current!.showSheet('greeting', { payload: { name: 'Ada' } }));
  act(() => manager.current!.hideSheet());

  expect(screen.queryByText('Hello Ada')).toBeNull();
});

test('an open sheet goes with the window that showed it', () => {
  open('Ada');
  screen.unmount();
  expect(openSheet.current).toBeNull();
});
