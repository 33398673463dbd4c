/*
 * Renders whole sections built by `defineStories`, to show that previews are kept apart: one that
 * throws spoils only its own card, and sections share neither a store with each other nor with the
 * app.
 */
import { useNavigation } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { useStore } from 'react-redux';

import { Text } from '@/design-system/text';
import { store } from '@/state/store';

import { CatalogSection } from './catalog-section';
import { defineStories } from './define-stories';

function Broken(): never {
  throw new Error('broken');
}

test('a preview that throws leaves its neighbours standing', () => {
  // React logs errors that a boundary catches, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const entry = defineStories({
    title: 'Text',
    component: Text,
    args: { children: 'default' },
    stories: { Plain: {}, Broken: { render: Broken }, WithOwnText: { args: { children: 'own' } } },
  });

  render(<CatalogSection {...entry} />);

  expect(screen.root).toHaveTextContent('TextPlaindefaultBrokenPreview unavailableWith Own Textown');
});

test('each section has a store of its own, and nowhere to go back to', () => {
  const stores = new Set<unknown>([store]);
  function Probe() {
    stores.add(useStore());
    return <Text>{String(useNavigation().canGoBack())}</Text>;
  }
  const entry = defineStories({ title: 'Probe', component: Probe, args: {}, stories: { A: {}, B: {} } });

  render(
    <>
      <CatalogSection {...entry} />
      <CatalogSection {...entry} />
    </>,
  );

  // The app's store and one for each section: both probes of a section add the same store, which
  // the set keeps once.
  expect(stores.size).toBe(3);
  expect(screen.getAllByText('false')).toHaveLength(4);
});
