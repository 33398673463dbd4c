/*
 * Chooses each appearance in turn and checks both the marked row and the stored theme, then leaves
 * the screen and opens it again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { getThemeConfig } from '@/design-system/theme';
import { goBack, navigate, SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { renderScreen } from '@test/render-screen';

test('the appearance that is chosen is kept, and is marked later too; at first it is light', async () => {
  await renderScreen(SCREEN.APPEARANCE, undefined, { flags: [AmplitudeFlag.DARK_MODE] });
  expect(await screen.findByRole('radio', { name: 'Light' })).toBeChecked();
  // Dark comes last on purpose: it is not the default, so the check after reopening cannot pass
  // through the fallback to light.
  for (const name of ['Light', 'System', 'Dark']) {
    fireEvent.press(await screen.findByText(name));
    expect(screen.getByRole('radio', { name })).toBeChecked();
    expect(getThemeConfig()?.preferredTheme).toBe(name.toLowerCase());
  }

  act(goBack);
  act(() => navigate(SCREEN.APPEARANCE));
  expect(await screen.findByRole('radio', { name: 'Dark' })).toBeChecked();
});
