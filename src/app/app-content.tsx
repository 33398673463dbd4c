/*
 * Nests what the screens draw on, from the navigation container through the Redux store and the
 * Apollo client to tooltips and listings, around the root navigator. The store and the client are
 * made in their own modules, so they outlive this tree: drawn again after a crash, it finds their
 * data as it was, while React state below starts afresh.
 */
import { ApolloProvider } from '@apollo/client/react';
import { memo } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { ThemedStatusBar } from '@/design-system/screen';
import { ThemeController } from '@/design-system/theme';
import { BelowToasts, ToastNotification } from '@/design-system/toast';
import { TooltipProvider } from '@/design-system/tooltip';
import { LoadingOverlay } from '@/features/common/loading-overlay';
import { ListingsProvider } from '@/features/listing/hidden';
import { navigationRef, type RootRoute } from '@/navigation';
import { navigationIntegration } from '@/services/crash-reporting';
import { client } from '@/services/network';
import { store } from '@/state/store';

import { DesignMode } from './areas';
import { LaunchRoutesContext } from './launch-routes-context';
import { AppNavigationContainer, getLaunchRoutes, RootNavigator } from './navigators';

/**
 * Stands outside the component, so that `onReady` is the same function at every render.
 */
const traceNavigation = () => navigationIntegration.registerNavigationContainer(navigationRef);

/** Everything that a crash takes down, and that "Try again" draws anew. */
export const AppContent = memo(function AppContent({ initialRoutes }: { initialRoutes?: RootRoute[] }) {
  // The overlay and the toast come after the navigator, because later siblings are drawn over
  // earlier ones. They stay inside the providers, so that they can read the store too.
  return (
    <DesignMode>
      <AppNavigationContainer initialRoutes={initialRoutes} onReady={traceNavigation}>
        <StoreProvider store={store}>
          <ApolloProvider client={client}>
            <TooltipProvider>
              <ListingsProvider>
                <ThemeController />
                <ThemedStatusBar />
                <LaunchRoutesContext value={getLaunchRoutes}>
                  <BelowToasts>
                    <RootNavigator />
                  </BelowToasts>
                </LaunchRoutesContext>
                <LoadingOverlay />
                <ToastNotification />
              </ListingsProvider>
            </TooltipProvider>
          </ApolloProvider>
        </StoreProvider>
      </AppNavigationContainer>
    </DesignMode>
  );
});
