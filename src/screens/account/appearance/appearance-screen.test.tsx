import { act, fireEvent, screen } from '@testing-library/react-native';

import { getThemeConfig } from '@/design-system/theme';
import { goBack, navigate, SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { renderScreen } from '@test/render-screen';

test('the appearance that is chosen is kept, and is marked later too', async () => {
  await renderScreen(SCREEN.APPEARANCE, undefined, { flags: [AmplitudeFlag.DARK_MODE] });
  for (const name of ['Dark', 'Light', 'System']) {
    fireEvent.press(await screen.findByText(name));
    expect(screen.getByRole('radio', { name })).toBeChecked();
    expect(getThemeConfig()?.preferredTheme).toBe(name.toLowerCase());
  }

  act(goBack);
  act(() => navigate(SCREEN.APPEARANCE));
  expect(await screen.findByRole('radio', { name: 'System' })).toBeChecked();
});
