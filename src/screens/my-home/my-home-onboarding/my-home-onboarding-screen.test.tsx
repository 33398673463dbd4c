import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { navigateToHomeScreen } from '@/navigation';
import { handleDeepLink, resolveDeferredLink } from '@/services/deep-links';

import { MyHomeOnboardingScreen } from './my-home-onboarding-screen';

jest.mock('@/navigation', () => ({ navigateToHomeScreen: jest.fn(), useAppNavigation: jest.fn() }));
jest.mock('@/design-system/header', () => ({ useHeader: jest.fn() }));
jest.mock('@/services/analytics', () => ({ ANALYTICS_EVENT: {}, useAnalytics: jest.fn() }));
jest.mock('@/services/deep-links');

beforeEach(() => jest.clearAllMocks());

test.each([
  { opens: true, timesHome: 0 },
  { opens: false, timesHome: 1 },
])(
  '"Skip" goes home only if the link followed before installing opens nothing: %j',
  async ({ opens, timesHome }) => {
    jest.mocked(resolveDeferredLink).mockResolvedValue({ url: '/for-sale/details/1', token: 'abc' });
    jest.mocked(handleDeepLink).mockResolvedValue(opens);
    render(<MyHomeOnboardingScreen />);

    fireEvent.press(screen.getByRole('button', { name: 'Skip' }));

    await waitFor(() =>
      expect(handleDeepLink).toHaveBeenCalledWith({
        url: '/for-sale/details/1',
        context_dim_1: 'abc',
        feature: 'app_install_banner',
      }),
    );
    expect(navigateToHomeScreen).toHaveBeenCalledTimes(timesHome);
  },
);
