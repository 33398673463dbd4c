import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { USER } from '@/graphql';
import { SCREEN } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { client } from '@/services/network';
import {
  getSearchProfile,
  setSmartTagScores,
  SMART_TAG_KEYS,
  type SmartTagScores,
} from '@/services/search-profile';
import { renderScreen, TEST_USER } from '@test/render-screen';
import { sampleAnswer } from '@test/sample-answers';

const open = (scores: SmartTagScores) =>
  renderScreen(SCREEN.SEARCH_PREFERENCES, undefined, {
    user: {},
    flags: [AmplitudeFlag.NEW_SEARCH_SCREEN_V3],
    prepare: () => setSmartTagScores(TEST_USER.userId, scores),
  });

const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
const stored = () => getSearchProfile(TEST_USER.userId).smartTags;
const tagsIn = (tier: string) =>
  within(screen.getByTestId(`tier-section-${tier}`, { includeHiddenElements: true }))
    .queryAllByTestId(/^tag-chip-/, { includeHiddenElements: true })
    .map(({ props }) => props.testID.replace('tag-chip-', ''));

test('offers the unanswered tags, among which no score of 0 or between tiers is, and adds the chosen', async () => {
  await open({ bath: 0, garage: 0.6 });
  expect(tagsIn('dont-have')).toEqual(['bath']);

  await press('Add tag to Nice to have');
  for (const label of ['Add Patio', 'Add Modern', 'Add Garden', 'Remove Modern']) await press(label);
  expect(screen.getAllByTestId(/^add-tag-/)).toHaveLength(15);
  await press('Add 2 items');

  expect(stored()).toEqual({ bath: 0, garage: 0.6, garden: 0.7, patio: 0.7 });
  expect(tagsIn('nice-to-have')).toEqual(['garden', 'patio']);
});

test('says so when every tag is answered', async () => {
  await open(Object.fromEntries(SMART_TAG_KEYS.map((tag) => [tag, 1])));
  await press('Add tag to Not important');
  expect(await screen.findByText('All tags have been assigned a preference')).toBeOnTheScreen();
});

test.each([
  ["Move to Don't show me", { garden: 0 }],
  ['Move to Must haves', { garden: 1 }],
  ['Remove this preference', {}],
])('"%s" stores %j', async (action, scores) => {
  await open({ garden: 0.5 });
  await press('Edit preference for Garden');
  await press(action);
  expect(stored()).toEqual(scores);
  expect(tagsIn('not-important')).toEqual([]);
});

test('follows a change of user', async () => {
  await open({ garden: 1 });
  setSmartTagScores(8, { patio: 1 });
  const data = sampleAnswer(USER, { user: { ...TEST_USER, userId: 8 } });
  await act(async () => void client.writeQuery({ query: USER, data }));

  await screen.findByTestId('tag-chip-patio');
  expect(tagsIn('must-have')).toEqual(['patio']);
});
