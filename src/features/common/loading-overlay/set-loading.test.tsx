import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { goBack, navigate, navigationRef, SCREEN } from '@/navigation';

import { setLoading } from './set-loading';

const { TABS, LOADING_OVERLAY: OVERLAY, PRIVACY } = SCREEN;
const Stack = createNativeStackNavigator();
const Empty = () => null;

const show = () => setLoading(true);
const hide = () => setLoading(false);
const openScreen = () => navigate(PRIVACY);

test.each([
  ['opens once', [show, show], [TABS, OVERLAY]],
  ['closes once', [openScreen, show, hide, hide], [TABS, PRIVACY]],
  ['closes under a screen that opened above it', [show, openScreen, hide], [TABS, PRIVACY]],
  ['leaves the screen alone after system back', [openScreen, show, goBack, hide], [TABS, PRIVACY]],
  ['opens again after system back', [show, goBack, show], [TABS, OVERLAY]],
])('the overlay %s', (_behaviour, actions, expected) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {[TABS, OVERLAY, PRIVACY].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

  actions.forEach((action) => act(action));

  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(expected);
});
