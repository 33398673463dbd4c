import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, SCREEN } from '@/navigation';
import { jsonResponse } from '@test/fake-api';
import { fakeWebSite } from '@test/fake-web-site';
import { renderScreen } from '@test/render-screen';

/** A page whose only text is its own slug. */
const pageOf = (url: URL) => {
  const value = `All about ${url.searchParams.get('fields.slug')}`;
  const paragraph = { nodeType: 'paragraph', content: [{ nodeType: 'text', value, marks: [] }] };
  const body = { nodeType: 'document', content: [paragraph] };
  const seoInformation = { sys: { id: 'seo' }, fields: {} };
  return jsonResponse({ items: [{ sys: { id: 'page' }, fields: { body, seoInformation } }] });
};

test('a page that has failed can be loaded again, and another one brings its own text', async () => {
  let answer = (_url: URL) => jsonResponse({}, { status: 500 });
  await renderScreen(
    SCREEN.LEGAL_SCREEN,
    { path: 'privacy' },
    { prepare: () => void fakeWebSite((url) => answer(url)) },
  );
  const retry = await screen.findByText('Try again');
  answer = pageOf;
  fireEvent.press(retry);
  expect(await screen.findByText('All about privacy')).toBeOnTheScreen();

  act(() => navigate(SCREEN.LEGAL_SCREEN, { path: 'terms' }));
  expect(await screen.findByText('All about terms')).toBeOnTheScreen();
  expect(screen.getByText('Terms of use')).toBeOnTheScreen();
  expect(screen.queryByText('All about privacy')).toBeNull();
});
