import { logger } from '@/utils/logger';
import { jsonResponse } from '@test/fake-api';

import { gspFactory } from './gsp-factory';

jest.mock('@/utils/logger');

const body = { nodeType: 'document', content: [] };
const seoLink = { sys: { type: 'Link', linkType: 'Entry', id: 'seo' } };
const page = {
  items: [{ sys: { id: 'page' }, fields: { title: 'Terms', body, seoInformation: seoLink } }],
  includes: { Entry: [{ sys: { id: 'seo' }, fields: { pageTitle: 'Terms | Quarvo' } }] },
};
const error = (id: string) => ({ sys: { type: 'error', id }, details: { id: 'abc' } });

function answerWith(answer: unknown, status = 200) {
  return jest.spyOn(globalThis, 'fetch').mockResolvedValue(jsonResponse(answer, { status }));
}

beforeEach(() => jest.clearAllMocks());

test('loads a page with its linked entry, sending the token in a header and nothing of the session', async () => {
  const fetch = answerWith(page);

  expect(await gspFactory('terms')).toMatchObject({
    props: { slug: 'terms', body, seoInformation: { id: 'seo', pageTitle: 'Terms | Quarvo' } },
  });
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(/\/environments\/QA\/entries\?.*fields\.slug=terms/),
    {
      headers: { authorization: 'Bearer demo' },
    },
  );
});

test('unresolvable links and items that are no errors do not spoil a page', async () => {
  answerWith({ ...page, errors: [error('notResolvable'), null, { sys: { type: 'note', id: 'x' } }] });

  expect(await gspFactory('terms')).toHaveProperty('props.body', body);
  expect(logger.info).toHaveBeenCalledWith('Entry had unresolved links', { unresolvableLinks: ['abc'] });
});

test('an unknown slug is not found', async () => {
  answerWith({ items: [] });

  expect(await gspFactory('terms')).toEqual({ notFound: true });
});

test.each([
  ['denied: abc', { ...page, errors: [error('notResolvable'), error('denied')] }],
  [': ', { ...page, errors: [{ sys: { type: 'error', id: 7 }, details: 'none' }] }],
  ['Invalid corporate page', { items: page.items }],
])('fails and logs "%s"', async (text, answer) => {
  answerWith(answer);

  expect(await gspFactory('terms')).toEqual({ error: true });
  expect(logger.error).toHaveBeenCalledWith('Error querying corporate page: terms', { errors: [text] });
});

test.each([
  ['a refusal', page, 401],
  ['an answer of another shape', { message: 'Hello' }, 200],
])('%s fails and is reported', async (_, answer, status) => {
  answerWith(answer, status);

  expect(await gspFactory('terms')).toEqual({ error: true });
  expect(logger.captureException).toHaveBeenCalledTimes(1);
});
