import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { ListingItem } from '@/features/listing/model';
import { storage, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';

import { useCardLead } from './use-card-lead';

jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), useAppNavigation: () => ({}) }));
jest.useFakeTimers();

const home = (listingId: string) =>
  ({ listingId, agent: { phone: `0${listingId}`, branchId: '1' } }) as unknown as ListingItem;

test('the newest call wins, and a card that the list has given to another home calls about that one', async () => {
  const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  fakeApi(() => delay(1000).then(() => jsonResponse({}, { status: 500 })));
  storage.set(StorageKeys.PERSISTED_ANONYMOUS_ID, 'anonymous-id');
  const pressed: string[] = [];
  const card = renderHook(
    (listing: ListingItem) => useCardLead(listing, { onPress: () => pressed.push(listing.listingId) }),
    { initialProps: home('1') },
  );

  act(() => void card.result.current.call());
  await passTime(500);
  card.rerender(home('2'));
  expect(card.result.current.isCalling).toBe(false);
  act(() => void card.result.current.call());
  await passTime(500);
  act(() => void card.result.current.call());
  await passTime(5000);
  expect(pressed).toEqual(['1', '2']);
  expect(dial.mock.calls).toEqual([['tel:02']]);
});

test('whoever changes their mind gets what they pressed last', async () => {
  const dial = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  fakeApi(() => delay(1000).then(() => jsonResponse({}, { status: 500 })));
  const pressed: string[] = [];
  const card = renderHook(() => useCardLead(home('3'), { onPress: (kind) => pressed.push(kind) }));

  for (const kind of ['call', 'email', 'call', 'call'] as const) {
    act(() => void card.result.current[kind]());
    await passTime(100);
  }
  await passTime(5000);
  expect(pressed).toEqual(['call', 'email', 'call']);
  expect(dial.mock.calls).toEqual([['tel:03']]);
  expect(card.result.current).toMatchObject({ isCalling: false, isEmailing: false });
});
