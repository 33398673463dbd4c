import { act, cleanupAsync, configure, render } from '@testing-library/react-native';
import { parse } from 'graphql';
import Toast from 'react-native-toast-message';

import { AppContent } from '@/app/app-content';
import { withTabBelow } from '@/app/navigators/addresses/route-address';
import { USER } from '@/graphql';
import { navigationRef, type RouteName, type RouteParams } from '@/navigation';
import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { clearUserCache } from '@/services/analytics';
import { setCookieConsent } from '@/services/cookie-consent';
import { FLAG_SWITCH_VALUES, getAmplitudeExperimentClient, type FeatureFlag } from '@/services/flags';
import { client, endSession } from '@/services/network';
import { useActiveSearch } from '@/state/active-search';
import { createAppStore, rootReducer, store, type RootState } from '@/state/store';
import { removeItem, setItem, storage, StorageKeys } from '@/storage';

import { fakeApi, jsonResponse, type ApiRequest } from './fake-api';
import { passTime } from './pass-time';
import { sampleAnswer, sampleReply } from './sample-answers';

const SETTLING_MS = 50;

/** These ask for a part of what another operation asks for, and get its answer unless they have one of their own. */
const WHOLE = new Map([
  ['homeTracking', 'myHomeProperty'],
  ['homeEquity', 'myHomeProperty'],
  ['homeDetails', 'myHomeProperty'],
  ['homeEstimates', 'personalisedEstimate'],
]);

// The first test of a file also loads the app's code, for which a busy machine can need long.
configure({ asyncUtilTimeout: 30_000 });
afterEach(() => configure({ asyncUtilTimeout: 5000 }));

/**
 * The fields that matter, by their names in the schema, or `DOWN`; the rest is filled in. Or `FAILS`, or `HANGS`. What a function
 * does to the app needs no `act`: the one of the press that asked may still be ending, and a second would cut it short.
 */
type Answer = object | ((variables: ApiRequest['variables']) => object | Promise<object>);

export const FAILS: Answer = () => jsonResponse({}, { status: 500 });
export const HANGS: Answer = () => new Promise(() => {});

export const TEST_USER = {
  loggedIn: true,
  userId: 7,
  userUuid: 'uuid-7',
  email: 'ada@example.com',
  trackedProperties: { total: 0, items: [] },
};

const NOBODY = { ...TEST_USER, loggedIn: false, userId: null, userUuid: null, email: null };

export type RenderOptions = {
  /** Who is signed in: `TEST_USER`, with these fields changed. Nobody without it. */
  user?: object;
  /**
   * By operation name. A test may change the record later. Other questions get what the cache knows, and sample values for
   * the rest.
   */
  answers?: Record<string, Answer>;
  flags?: FeatureFlag[];
  remoteConfig?: Record<string, unknown>;
  state?: Partial<RootState>;
  /** Runs on the emptied device, before the first render: the place to fill storage. */
  prepare?: () => unknown;
};

async function emptyTheDevice(state: RenderOptions['state']) {
  endSession();
  await client.clearStore();
  removeItem(StorageKeys.ENDED_SESSIONS);
  clearUserCache();
  useActiveSearch.setState({ search: null });
  storage.clearAll();
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anonymous-id');
  // Start-up asks for it before it shows any other screen.
  setCookieConsent({ necessary: true, personalised: false, advertising: false });
  // Or the start would remove what a test has stored for somebody who is signed out.
  storage.set(StorageKeys.ARE_EARLIER_USERS_FORGOTTEN, true);

  const fresh = createAppStore(state).getState();
  store.replaceReducer(() => fresh);
  store.replaceReducer(rootReducer);
}

function standInForServices({ flags = [], remoteConfig = {} }: RenderOptions) {
  const variants = new Map<string, { value: string }>(
    flags.map((flag) => [flag, { value: FLAG_SWITCH_VALUES[flag] }]),
  );
  const experiments = getAmplitudeExperimentClient();
  jest.spyOn(experiments, 'variant').mockImplementation((flag, value) => variants.get(flag) ?? { value });
  jest.spyOn(experiments, 'all').mockReturnValue(Object.fromEntries(variants));
  jest
    .spyOn(remoteConfigClient, 'getString')
    .mockImplementation((key) => (key in remoteConfig ? JSON.stringify(remoteConfig[key]) : ''));
}

/** The tab bar changes its state once more, a moment after it has mounted. */
async function letTheTabsSettle() {
  if ('clock' in setTimeout) await passTime(SETTLING_MS);
  else await act(() => new Promise((resolve) => setTimeout(resolve, SETTLING_MS)));
}

/**
 * Draws a screen above its tab in the real app: store, cache, navigator, sheets and toasts. Only the
 * API and the outside services are stood in for.
 */
export async function renderScreen<Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
  options: RenderOptions = {},
) {
  const { user, answers = {}, state, prepare } = options;
  // A second start within a test ends the first.
  await cleanupAsync();
  const answerTo = (hasSession: boolean) => ({
    user: user && hasSession ? { ...TEST_USER, ...user } : NOBODY,
    favourites: { listings: [] },
  });

  const requests = fakeApi(async ({ operationName, query, variables, headers }) => {
    const answer = answers[operationName] ?? answers[WHOLE.get(operationName) ?? ''];
    const given = typeof answer === 'function' ? await answer(variables) : answer;
    if (given instanceof Response) return given;
    const document = parse(query);
    // Or sample values would replace what another answer has told of the same home.
    const isRepeated = !given && query.startsWith('query');
    const known =
      isRepeated && client.readQuery<object>({ query: document, variables, returnPartialData: true });
    const everyAnswer = answerTo(headers.has('authorization'));
    return jsonResponse(sampleReply(document, { ...known, ...everyAnswer, ...given }, variables));
  });
  standInForServices(options);
  const track = jest.spyOn(rudderStackClient, 'track').mockClear();
  const showToast = jest.spyOn(Toast, 'show').mockClear();

  await emptyTheDevice(state);
  if (user) setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'token');
  // Start-up knows the user before it shows any screen.
  if (!answers.fetchUser) client.writeQuery({ query: USER, data: sampleAnswer(USER, answerTo(true)) });
  await prepare?.();
  render(<AppContent initialRoutes={withTabBelow({ name, params })} />);
  await letTheTabsSettle();

  return {
    /** The variables of each request of an operation. */
    sent: (operation: string) =>
      requests.filter(({ operationName }) => operationName === operation).map(({ variables }) => variables),
    /** For how many seconds the app waits for the answer to a change. */
    getLimit: (operation: string) => {
      const change = requests.find(({ operationName }) => operationName === operation);
      return Number(change?.headers.get('x-quarvo-change-limit')) / 1000 + 1;
    },
    /** The properties of each analytics event of a name. They leave a moment later: use `waitFor`. */
    events: (eventName: string) =>
      track.mock.calls.filter(([sent]) => sent === eventName).map(([, properties]) => properties),
    toasts: () =>
      showToast.mock.calls.map(([{ type, text1, text2 }]) => ({ type, heading: text1, text: text2 })),
    route: () => navigationRef.getCurrentRoute(),
  };
}
