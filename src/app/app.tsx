import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useFonts } from '@/design-system/fonts';
import { useTheme } from '@/design-system/theme';
import { palette } from '@/design-system/tokens';
import { GestureRoot } from '@/platform/ui/gesture-root';
import { KeyboardProvider } from '@/platform/ui/keyboard';
import { IS_ANDROID } from '@/platform/system/device';
import { hideSplashScreen } from '@/platform/system/splash-screen';
import { startPersistence } from '@/state/store';

import { AppContent } from './app-content';
import { AppErrorBoundary } from './app-error-boundary';
import { forgetFirstScreen } from './splash';
import { useAppSetup } from './start-up';

const SPLASH = { flex: 1, backgroundColor: palette.purple };

let endLastWindow = () => {};

/**
 * Android may open a new window before it closes the last one, whose end would then empty the `navigationRef` that both
 * use. So a new window first ends the last one.
 */
function useHasNewerWindow(): boolean {
  const [hasNewerWindow, setHasNewerWindow] = useState(false);

  useEffect(() => {
    endLastWindow();
    const end = () => setHasNewerWindow(true);
    endLastWindow = end;
    return () => {
      if (endLastWindow === end) endLastWindow = () => {};
    };
  }, []);

  return hasNewerWindow;
}

export function App() {
  return useHasNewerWindow() ? null : <AppWindow />;
}

function AppWindow() {
  const isSetUp = useAppSetup();
  const areFontsLoaded = useFonts();
  const backgroundColor = useTheme().colors.graphicBackgroundDefault;

  useEffect(() => void startPersistence(), []);
  // The next window starts like a new launch.
  useEffect(() => () => forgetFirstScreen(), []);

  // Android holds its splash screen only once for each process: a later window would be blank in the meantime.
  if (!isSetUp || !areFontsLoaded) return IS_ANDROID ? <View style={SPLASH} /> : null;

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
