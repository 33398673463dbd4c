import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RefCallback } from 'react';
import { TextInput, type HostInstance } from 'react-native';

import { announceOnceSettled } from './announce-once-settled';
import {
  getLeadTime,
  getWaitAfterKeyboard,
  LAYOUT_TIME,
  leadReaderTo,
  sendReaderTo,
  WINDOW_TIME,
} from './lead-reader-to';

/*
 * All screens share one window. TalkBack does not notice that another one has come, and settles on whatever resembles the
 * control that was pressed. So it is led: in a new screen to what names it, and on return to the control that had opened
 * the other one.
 */

/** For how long after its transition a screen may still move the reader. */
const PATIENCE = 1000;

/** Where the reader is to be led: into a screen that has just come, or back to the one below a closed sheet. */
let arrival: Arrival | undefined;

type Arrival = {
  find: () => HostInstance | undefined;
  /** What covers a screen, like a sheet, keeps the reader. */
  isCovered: () => boolean;
  /** After its transition. */
  delay: number;
  /** Its transition has ended. */
  isAtRest?: boolean;
  isLate?: boolean;
};

// ---- What names a screen ----

type Screen = { isFocused(): boolean };

/** The first of these that a screen has. */
const KINDS = ['next', 'title', 'heading'] as const;
type Kind = (typeof KINDS)[number];

/** Of all screens, in the order in which they came. */
const names = new Set<{ view: HostInstance; kind: Kind; screen: Screen }>();
const refs = new WeakMap<Screen, Record<Kind, RefCallback<HostInstance>>>();

const createRef =
  (screen: Screen, kind: Kind): RefCallback<HostInstance> =>
  (view) => {
    if (!view) return undefined;
    const name = { view, kind, screen };
    names.add(name);
    // What names a screen late is only said.
    const stopLeading = kind === 'next' && !arrival?.isLate ? leadReaderTo(view) : undefined;
    if (arrival?.isAtRest) setTimeout(lead, LAYOUT_TIME);
    return () => {
      names.delete(name);
      stopLeading?.();
    };
  };

/** As the `ref` of a text or control: the reader may go there when the screen around it has come. */
export function nameScreen(screen: Screen | undefined, kind: Kind): RefCallback<HostInstance> | undefined {
  if (!screen) return kind === 'next' ? leadReaderTo : undefined;
  // The same for each render, or React would take it off and set it again.
  const known = refs.get(screen);
  if (known) return known[kind];
  const created = {
    next: createRef(screen, 'next'),
    title: createRef(screen, 'title'),
    heading: createRef(screen, 'heading'),
  };
  refs.set(screen, created);
  return created[kind];
}

function findName(): HostInstance | undefined {
  const inFront = [...names].filter(({ screen }) => screen.isFocused());
  const sorted = KINDS.flatMap((kind) => inFront.filter((name) => name.kind === kind));
  return sorted[0]?.view;
}

// ---- What opens the next screen ----

type Control = { view: HostInstance; row: Row; item: string | undefined; successor?: HostInstance };
type Row = { readonly current: string | undefined };

/** The last press since the screen in front has come. */
let pressed: Control | 'tab' | undefined;

/** To be called at each press in a screen. A control is not the same once its row shows another item. */
export function notePress(event: unknown, row: Row): void {
  const view = (event as { currentTarget?: HostInstance } | undefined)?.currentTarget;
  pressed = view && { view, row, item: row.current };
  arrival = undefined;
}

/** As the `ref` of what takes the place of a pressed control: the reader returns there once that has gone. */
export const takePlaceOfPressed =
  (row: Row): RefCallback<HostInstance> =>
  (view) => {
    if (view && pressed && pressed !== 'tab' && pressed.row === row) pressed.successor = view;
  };

/** The reader stays on a pressed tab. */
export function noteTabPress(): void {
  pressed = 'tab';
  arrival = undefined;
}

function findControl({ view, row, item, successor }: Control): HostInstance | undefined {
  let place = [view, successor].find((each) => each?.isConnected);
  if (!place || row.current !== item) return undefined;
  // A link within a text is no view of its own.
  while (place.tagName === 'RN:Text') place = place.parentElement as HostInstance;
  return place;
}

// ---- The way through the screens ----

type State = NavigationState | PartialState<NavigationState>;
type Key = string | undefined;

/** The routes in front, from the outermost navigator's to the screen's. */
let front: Key[] = [];
/** The screens that led to the one in front, each with what opened the next. */
let path: { key: Key; opener: Control | undefined }[] = [];
let stopSaying = () => {};

function getFront(state: State | undefined): Key[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.key, ...getFront(route.state)] : [];
}

const getAll = (state: State | undefined): Key[] =>
  state?.routes.flatMap((route) => [route.key, ...getAll(route.state)]) ?? [];

/** To be called whenever another screen may have come to the front, and without a state once there is none. */
export function noteRoutes(state: State | undefined, isCovered: () => boolean): void {
  const before = front;
  front = getFront(state);
  const from = before.at(-1);
  const to = front.at(-1);
  // A navigator counts as the screen until it has drawn its first one.
  if (from !== undefined && front.includes(from)) return;

  const opener = pressed;
  pressed = undefined;
  arrival = undefined;
  stopSaying();
  const isStartOrEnd = from === undefined || to === undefined;
  const isOtherTab = opener === 'tab' && front[0] === before[0];
  if (isStartOrEnd || isOtherTab) return;

  const control = opener === 'tab' ? undefined : opener;
  const delay = getLeadTime();
  const left = path.find(({ key }) => key === to);
  if (left) {
    const back = left.opener;
    // The other tabs keep theirs.
    path = path.filter((entry) => entry !== left);
    arrival = back && { find: () => findControl(back) ?? findName(), isCovered, delay };
  } else {
    const open = getAll(state);
    // A press on the current tab also leads back to a screen, and leaves its earlier entry here.
    const others = path.filter(({ key }) => key !== from);
    path = [...others, { key: from, opener: control }].filter(({ key }) => open.includes(key));
    arrival = { find: findName, isCovered, delay: control ? delay : WINDOW_TIME };
  }
  // Another tab comes without a transition.
  if (front[0] === before[0] && front[1] !== before[1]) leadReaderToScreen();
}

/** To be called when a screen has come to rest. */
export function leadReaderToScreen(): void {
  const current = arrival;
  if (!current) return;
  current.isAtRest = true;
  current.isLate = false;
  setTimeout(lead, Math.max(current.delay, getWaitAfterKeyboard()));
  setTimeout(() => {
    current.isLate = true;
  }, PATIENCE);
}

/**
 * To be called when a sheet has gone that lay over the screen. TalkBack would lose its place, and so is led back to the
 * control that had opened the sheet.
 */
export function leadReaderOutOfSheet(isCovered: () => boolean): void {
  // The screens have gone with their window.
  if (front.length === 0) return;
  const opener = pressed === 'tab' ? undefined : pressed;
  const find = () => (opener && findControl(opener)) ?? findName();
  // A screen that came under the sheet has a place for the reader, and so has one that is on its way.
  arrival ??= { find, isCovered, delay: getLeadTime(), isAtRest: true };
  if (arrival.isAtRest) leadReaderToScreen();
}

/** Whoever can type at once hears of the field, and of nothing before it. */
function findField(): HostInstance | undefined {
  const field = TextInput.State.currentlyFocusedInput() as HostInstance | null;
  return field?.isConnected ? field : undefined;
}

function lead(): void {
  if (!arrival?.isAtRest) return;
  // The sheet keeps the reader, and leads it on once it has gone.
  if (arrival.isCovered()) return;
  const { find, isLate } = arrival;
  const field = findField();
  const place = field ?? find();
  // The next name that comes tries again. A control that has gone does not come back.
  if (!place && find === findName) return;

  arrival = undefined;
  if (!place) return;
  if (!isLate) sendReaderTo(place);
  else if (!field) stopSaying = announceOnceSettled(place.textContent);
}
