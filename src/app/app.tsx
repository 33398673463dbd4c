import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useFonts } from '@/design-system/fonts';
import { useTheme } from '@/design-system/theme';
import { GestureRoot } from '@/platform/ui/gesture-root';
import { KeyboardProvider } from '@/platform/ui/keyboard';
import { hideSplashScreen } from '@/platform/system/splash-screen';
import { startPersistence } from '@/state/store';

import { AppContent } from './app-content';
import { AppErrorBoundary } from './app-error-boundary';
import { askEarlyForLaunchUser, forgetFirstScreen } from './splash';
import { useAppSetup } from './start-up';

export function App() {
  const isSetUp = useAppSetup();
  const areFontsLoaded = useFonts();
  const backgroundColor = useTheme().colors.graphicBackgroundDefault;

  useEffect(askEarlyForLaunchUser, []);
  useEffect(() => void startPersistence(), []);
  useEffect(() => () => forgetFirstScreen(), []);

  // The native splash screen is held, and shows in the meantime.
  if (!isSetUp || !areFontsLoaded) return null;

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureRoot style={{ flex: 1, justifyContent: 'center', backgroundColor }} onLayout={hideSplashScreen}>
        <KeyboardProvider>
          <AppErrorBoundary>
            <AppContent />
          </AppErrorBoundary>
        </KeyboardProvider>
      </GestureRoot>
    </SafeAreaProvider>
  );
}
