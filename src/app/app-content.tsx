import { ApolloProvider } from '@apollo/client/react';
import { memo } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { ThemedStatusBar } from '@/design-system/screen';
import { ThemeController } from '@/design-system/theme';
import { ToastNotification } from '@/design-system/toast';
import { TooltipProvider } from '@/design-system/tooltip';
import { ListingsProvider } from '@/features/listing/hidden';
import { LoadingProvider } from '@/features/common/loading-overlay';
import { navigationRef, type ResetState } from '@/navigation';
import { navigationIntegration } from '@/services/crash-reporting';
import { client } from '@/services/network';
import { store } from '@/state/store';

import { DesignMode } from './areas';
import { LaunchStateContext } from './launch-state-context';
import { AppNavigationContainer, getLaunchState, RootNavigator } from './navigators';

const traceNavigation = () => navigationIntegration.registerNavigationContainer(navigationRef);

/** Everything that a crash takes down, and that "Try again" draws anew. */
export const AppContent = memo(function AppContent({ initialState }: { initialState?: ResetState }) {
  return (
    <DesignMode>
      <AppNavigationContainer initialState={initialState} onReady={traceNavigation}>
        <StoreProvider store={store}>
          <ApolloProvider client={client}>
            <TooltipProvider>
              <ListingsProvider>
                <LoadingProvider>
                  <ThemeController />
                  <ThemedStatusBar />
                  <LaunchStateContext value={getLaunchState}>
                    <RootNavigator />
                  </LaunchStateContext>
                  <ToastNotification />
                </LoadingProvider>
              </ListingsProvider>
            </TooltipProvider>
          </ApolloProvider>
        </StoreProvider>
      </AppNavigationContainer>
    </DesignMode>
  );
});
