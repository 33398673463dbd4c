import { trackEvent } from './track-event';

jest.mock('./track-event', () => ({ trackEvent: jest.fn() }));

const PLACE = { screen: 'home', section: 'account' };
const MISSPELT = { scren: 'home', section: 'account' };

// The type check is the test: it fails where one of these compiles.
test('an event that nobody knows, and a field that it lacks, do not compile', () => {
  trackEvent({ eventName: 'Sort Applied', taxonomy: { ...PLACE, results_sort: 'newest' } });

  // @ts-expect-error: a misspelt name
  trackEvent({ eventName: 'Sort Aplied', taxonomy: PLACE });
  // @ts-expect-error: another event's field
  trackEvent({ eventName: 'Sort Applied', taxonomy: { ...PLACE, formStep: '1' } });
  // @ts-expect-error: a misspelt field, also in a record of its own
  trackEvent({ eventName: 'Sort Applied', taxonomy: MISSPELT });
  // @ts-expect-error: this event has no labels
  trackEvent({ eventName: 'Sort Applied', eventLabel: 'newest' });

  expect(trackEvent).toHaveBeenCalledTimes(5);
});
