import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Screen } from '@/design-system/screen';

import { BackButton } from './back-button';
import { Header } from './header';
import { modalOptions, screenOptions } from './screen-options';
import { useHeader, type UseHeaderProps } from './use-header';

type Routes = {
  First: undefined;
  Own: UseHeaderProps;
  Titled: undefined;
  Modal: undefined;
  Counter: undefined;
};

const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();
const Blank = () => null;

function Own({ route }: { route: { params?: UseHeaderProps } }) {
  useHeader({ ...route.params });
  return null;
}

function Counter() {
  const [count, setCount] = useState(0);
  useHeader({ rightText: `Count ${count}`, onRightPress: () => setCount(count + 1) }, [count]);
  return null;
}

function renderStack(initialRouteName: keyof Routes = 'First') {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
        <Stack.Screen name="First" component={Blank} />
        <Stack.Screen name="Own" component={Own} options={{ title: 'Details' }} />
        <Stack.Screen
          name="Titled"
          component={Blank}
          options={{ title: 'Titled', headerBackVisible: true }}
        />
        <Stack.Screen name="Modal" component={Blank} options={modalOptions} />
        <Stack.Screen name="Counter" component={Counter} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test.each<[UseHeaderProps, string]>([
  [{}, 'Go back'],
  [{ leftIcon: 'close' }, 'Close'],
  [{ leftText: 'Cancel' }, 'Cancel'],
])('a header with %j goes back by "%s"', (props, name) => {
  renderStack();
  act(() => navigation.navigate('Own', props));
  expect(screen.getByRole('heading', { name: 'Details' })).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name }));
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});

test.each(['Own', 'Titled', 'Modal'] as const)('nothing leads back from "%s" as the first screen', (name) => {
  renderStack(name);
  expect(screen.queryByRole('button')).toBeNull();

  act(() => navigation.dispatch(StackActions.push(name)));
  expect(screen.getByRole('button')).toBeOnTheScreen();
});

test('a back button can be hidden', () => {
  renderStack();
  act(() => navigation.navigate('Own', { hideBackButton: true }));
  expect(navigation.canGoBack()).toBe(true);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a header is renewed when one of its values changes', () => {
  renderStack('Counter');
  fireEvent.press(screen.getByText('Count 0'));
  expect(screen.getByText('Count 1')).toBeOnTheScreen();
});

test('a modal closes by its close button', () => {
  renderStack();
  act(() => navigation.navigate('Modal'));
  fireEvent.press(screen.getByTestId('header-close-button'));
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});

test('screen, header and back button work without a navigator', () => {
  render(
    <Screen>
      <Header LeftActionComponent={<BackButton />} rightText="Send" />
    </Screen>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
});
