import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo, AppState, Linking } from 'react-native';
import Toast from 'react-native-toast-message';

import { passTime } from '@test/pass-time';
import { FAILS, renderScreen } from '@test/render-screen';

import { GlobalSheetContext, openSheet } from '@/design-system/sheet';
import { SCREEN } from '@/navigation';
import { pushClient, type AuthorizationStatus } from '@/platform/vendors/push';
import { storage, StorageKeys } from '@/storage';

import { PushNotificationNudge, useNotificationNudgeSheet } from '.';

jest.mock('@/config/build', () => ({ ...jest.requireActual('@/config/build'), IS_DEV: false }));

const DISMISSED_AT = StorageKeys.PUSH_NOTIFICATION_NUDGE_DISMISSED_AT;
const HOME = { uprn: '104', outcode: 'OX3' };
const TRACKED = { isTracked: true, relationship: 'LANDLORD', permissions: { ids: ['1', '2'] } };

const sheets = { showSheet: jest.fn(), hideSheet: jest.fn() };
const getStatus = jest.spyOn(pushClient, 'getStatus');

beforeEach(() => jest.clearAllMocks());

describe('when it opens', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date(2027, 2, 3, 12) });
    storage.clearAll();
  });
  afterEach(() => jest.useRealTimers());

  async function showTab(status: AuthorizationStatus, ids: string[]) {
    getStatus.mockResolvedValue(status);
    let isFocused = true;
    const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
    const wrapper = ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation as never}>
        <GlobalSheetContext value={sheets}>{children}</GlobalSheetContext>
      </NavigationContext>
    );
    const { rerender } = renderHook(
      () => useNotificationNudgeSheet({ ...HOME, currentPropertyPermissionIds: [...ids] }),
      { wrapper },
    );
    await passTime(0);
    return (focus: boolean) => {
      isFocused = focus;
      rerender({});
    };
  }

  test.each<[string, AuthorizationStatus, string[], string | undefined, boolean]>([
    ['pushes arrive already', 'AUTHORIZED', ['3', '4'], undefined, false],
    ['the home has no push alert', 'AUTHORIZED', ['1', '2'], undefined, true],
    ['the phone refuses', 'DENIED', ['3', '4'], undefined, true],
    ['closed later on 31 August', 'DENIED', [], new Date(2026, 7, 31, 13).toISOString(), false],
    ['closed earlier on 31 August', 'DENIED', [], new Date(2026, 7, 31, 11).toISOString(), true],
    ['the stored date is unreadable', 'DENIED', [], 'soon', true],
  ])('at noon on 3 March, %s', async (_, status, ids, dismissedAt, opens) => {
    if (dismissedAt) storage.set(DISMISSED_AT, dismissedAt);
    await showTab(status, ids);
    await passTime(1500);

    expect(sheets.showSheet).toHaveBeenCalledTimes(opens ? 1 : 0);
  });

  test('it waits for 1.5 s of focus, and its close is remembered', async () => {
    const setFocus = await showTab('NOT_DETERMINED', []);
    await passTime(1400);
    setFocus(false);
    await passTime(5000);
    setFocus(true);
    await passTime(1400);
    expect(sheets.showSheet).not.toHaveBeenCalled();

    setFocus(true);
    await passTime(100);
    const [, { payload }, onHide] = sheets.showSheet.mock.calls[0];
    expect(payload).toMatchObject({ ...HOME, authorizationStatus: 'NOT_DETERMINED' });

    act(onHide);
    expect(storage.getString(DISMISSED_AT)).toBe(new Date().toISOString());
  });

  test.each<[AuthorizationStatus, object[]]>([
    ['AUTHORIZED', []],
    ['DENIED', [{ authorizationStatus: 'DENIED' }]],
  ])('the permission is read again just before, and has become %s', async (answer, payloads) => {
    await showTab('NOT_DETERMINED', ['3', '4']);
    await passTime(1400);
    getStatus.mockResolvedValue(answer);
    await passTime(100);
    await passTime(1500);

    expect(sheets.showSheet.mock.calls.map(([, { payload }]) => payload)).toMatchObject(payloads);
  });

  test('it replaces no sheet that the user has opened, and comes once that is closed', async () => {
    openSheet.current = { key: 1, id: 'push-notification-nudge' };
    await showTab('DENIED', []);
    await passTime(5000);
    expect(sheets.showSheet).not.toHaveBeenCalled();

    openSheet.current = null;
    await passTime(5000);
    expect(sheets.showSheet).toHaveBeenCalledTimes(1);
  });
});

describe('its button', () => {
  const PRAISE = { type: 'success', heading: 'App notifications are turned on' };
  const WARNING = { type: 'warnNotificationDisabled' };
  const FAILURE = { type: 'error', heading: 'Something went wrong' };

  async function openNudge(authorizationStatus: AuthorizationStatus, isSaved: boolean) {
    const answers = {
      myHomeProperty: { property: { uprn: '104', trackedProperty: TRACKED } },
      saveTrackedProperty: isSaved ? { saveTrackedProperty: true } : FAILS,
    };
    const app = await renderScreen(SCREEN.SEARCH_HOME, undefined, { user: {}, answers });
    // Only its API, user and list of toasts are wanted here.
    screen.unmount();

    const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
    render(
      <GlobalSheetContext value={sheets}>
        <PushNotificationNudge
          {...HOME}
          currentPropertyPermissionIds={['1', '2']}
          authorizationStatus={authorizationStatus}
        />
      </GlobalSheetContext>,
    );
    // It asks the phone for its status.
    await act(async () => {});
    return { ...app, onAppState: listen.mock.calls[0]![1] };
  }

  test.each<[AuthorizationStatus, AuthorizationStatus, boolean, object[]]>([
    ['AUTHORIZED', 'AUTHORIZED', true, [PRAISE]],
    ['AUTHORIZED', 'AUTHORIZED', false, [FAILURE]],
    ['NOT_DETERMINED', 'AUTHORIZED', true, [PRAISE]],
    ['NOT_DETERMINED', 'AUTHORIZED', false, [FAILURE]],
    ['NOT_DETERMINED', 'DENIED', true, [WARNING]],
    ['DENIED', 'AUTHORIZED', true, [PRAISE]],
    ['DENIED', 'AUTHORIZED', false, [FAILURE]],
    ['DENIED', 'DENIED', true, [WARNING]],
  ])('from %s to %s, saved: %s', async (before, after, isSaved, toasts) => {
    const ask = jest.spyOn(pushClient, 'requestPermission').mockResolvedValue(after);
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    getStatus.mockResolvedValue(after);
    const app = await openNudge(before, isSaved);
    const button = screen.getByRole('button', { name: 'Turn on app notifications' });
    fireEvent.press(button);
    fireEvent.press(button);

    if (before === 'DENIED') {
      await waitFor(() => expect(openSettings).toHaveBeenCalledTimes(1));
      expect(sheets.hideSheet).not.toHaveBeenCalled();
      act(() => (['background', 'active'] as const).forEach((state) => app.onAppState(state)));
    }

    await waitFor(() => expect(sheets.hideSheet).toHaveBeenCalledTimes(1));
    expect(app.toasts()).toMatchObject(toasts);
    expect(ask).toHaveBeenCalledTimes(before === 'NOT_DETERMINED' ? 1 : 0);
    expect(app.sent('saveTrackedProperty')).toMatchObject([
      {
        trackedProperty: {
          uprn: '104',
          relationship: 'LANDLORD',
          consents: { push: { hasConsented: true }, email: { hasConsented: true } },
        },
      },
    ]);
  });

  test.each([true, false])('leaves its warning until it is closed, with TalkBack on: %s', async (isOn) => {
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isOn);
    jest.spyOn(pushClient, 'requestPermission').mockResolvedValue('DENIED');
    await openNudge('NOT_DETERMINED', true);
    fireEvent.press(screen.getByRole('button', { name: 'Turn on app notifications' }));
    const warning = expect.objectContaining({ ...WARNING, autoHide: !isOn });
    await waitFor(() => expect(Toast.show).toHaveBeenCalledWith(warning));
  });

  test('has a cross beside it, which closes the sheet and changes nothing', async () => {
    const { sent } = await openNudge('NOT_DETERMINED', true);
    fireEvent.press(screen.getByLabelText('Close'));
    await act(async () => {});
    expect(sheets.hideSheet).toHaveBeenCalledTimes(1);
    expect(sent('saveTrackedProperty')).toEqual([]);
  });

  test.each<AuthorizationStatus>(['DENIED', 'NOT_DETERMINED'])(
    'neither asks nor leads out of the app whoever has closed the sheet meanwhile: %s',
    async (status) => {
      const openSettings = jest.spyOn(Linking, 'openSettings').mockClear().mockResolvedValue();
      const ask = jest.spyOn(pushClient, 'requestPermission').mockClear().mockResolvedValue('DENIED');
      getStatus.mockResolvedValue(status);
      const { toasts } = await openNudge(status, true);
      fireEvent.press(screen.getByRole('button', { name: 'Turn on app notifications' }));
      screen.unmount();

      await waitFor(() => expect(toasts()).toMatchObject([WARNING]));
      expect([openSettings.mock.calls, ask.mock.calls]).toEqual([[], []]);
    },
  );
});
