import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { theme } from '@/design-system/tokens';

import { ModalHeader, RootScreenHeader } from './route-headers';

export function verticalAnimation(): NativeStackNavigationOptions {
  return { animation: 'slide_from_bottom', gestureDirection: 'vertical' };
}

/** A stack's defaults. A route shows the back button by turning `headerBackVisible` on. */
export const screenOptions: NativeStackNavigationOptions = {
  headerBackVisible: false,
  // Called, and not an element of its own: when a screen whose code comes late brings its own header, the
  // button that is being pressed then stays the same one.
  header: RootScreenHeader,
};

export const cardOptions: NativeStackNavigationOptions = {
  ...verticalAnimation(),
  contentStyle: { borderRadius: theme.radii[500] },
  headerShown: false,
};

export const modalOptions: NativeStackNavigationOptions = {
  ...verticalAnimation(),
  presentation: 'fullScreenModal',
  headerShadowVisible: false,
  header: ModalHeader,
};
