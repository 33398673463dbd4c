import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSheetProvider } from '@/design-system/sheet';
import { getSearchProfile, TIER_SCORES } from '@/services/search-profile';
import { storage } from '@/storage';

import { SmartTagPromptCard } from './smart-tag-prompt-card';

beforeEach(() => storage.clearAll());

test.each([
  ['Must have', 'must-have'],
  ['Nice to have', 'nice-to-have'],
  ['Not important', 'not-important'],
  ["Don't show me this", 'dont-have'],
] as const)(
  '"%s" puts the feature among those of %s, and the question is not asked again',
  (answer, tier) => {
    const drawRow = (key: string) => (
      <NavigationContainer>
        <GlobalSheetProvider sheets={{}} Host={() => null}>
          <SmartTagPromptCard key={key} tagKey="balcony" name="Balcony" userId={7} />
        </GlobalSheetProvider>
      </NavigationContainer>
    );
    render(drawRow('first'));
    fireEvent.press(screen.getByLabelText(answer));
    expect(getSearchProfile(7).smartTags).toEqual({ balcony: TIER_SCORES[tier] });

    // As the list builds it after a scroll.
    screen.rerender(drawRow('second'));
    expect(screen.queryByText('How important is this for you?')).toBeNull();
  },
);
