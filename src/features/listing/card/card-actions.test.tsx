import { fireEvent, render, screen } from '@testing-library/react-native';

import { mapListingToMobileResult } from '@/features/listing/model';
import { GET_USER_LOGGED_IN_WITH_FAVOURITES as query } from '@/graphql';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { passTime } from '@test/pass-time';

import { CardActions } from './card-actions';

const actionsOf = (listingId: string) => (
  <CardActions listing={mapListingToMobileResult({ listingId })} isHideListingEnabled={false} />
);
const tapHeart = () =>
  fireEvent.press(screen.getByLabelText('un-save listing'), { nativeEvent: { pageX: 10, pageY: 10 } });

test('a second tap on a heart does not un-save the home that a grid has moved there meanwhile', async () => {
  jest.useFakeTimers();
  const user = { __typename: 'User', loggedIn: true, userId: 1, userUuid: 'u' } as const;
  client.writeQuery({
    query,
    data: { user, favourites: { __typename: 'Favourites', listings: ['2', '3'] } },
  });
  const requests = fakeApi(() => jsonResponse({ data: { deleteFavouriteListing: true } }));

  render(actionsOf('2'));
  await passTime(1000);
  tapHeart();
  await passTime(200);
  screen.rerender(actionsOf('3'));
  tapHeart();
  await passTime(1000);

  expect(requests.map(({ variables }) => variables)).toEqual([{ id: '2' }]);
});
