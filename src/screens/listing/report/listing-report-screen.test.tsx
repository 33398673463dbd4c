import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MOBILE_RECAPTCHA_URL, QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { goBack, SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { chooseFromPicker } from '@test/choose-from-picker';
import { jsonResponse } from '@test/fake-api';
import { FAILS, renderScreen } from '@test/render-screen';

const ACCEPTED = { reportListingError: { __typename: 'ReportListingSuccess' } };
const REFUSED = { reportListingError: { __typename: 'ReportListingError' } };
const DESCRIPTION = ` ${'x'.repeat(100)} `;

const page = () => screen.queryByTestId('recaptcha-web-view');
const pressReport = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Report error' })));
const post = (data: string, url?: string) => fireEvent(page()!, 'message', { nativeEvent: { url, data } });

async function fillReport({
  section = 'for-sale',
  email = 'mj@example.com',
  description = DESCRIPTION,
  answer = ACCEPTED as object,
  relationship = 'Potential buyer',
  nature = 'Property is no longer available',
}) {
  const getAgentDetails = { agentBranch: { branchDisplayName: 'Lyle' } };
  const answers = { reportListingError: answer, getAgentDetails };
  const app = await renderScreen(
    SCREEN.LISTING_REPORT,
    { listingId: '42', branchId: '7', title: 'Flat', displayAddress: 'Oxford', section },
    { answers },
  );
  const [name, address, text] = await screen.findAllByTestId('text-input');
  fireEvent.changeText(name!, "Mary-Jane O'Neil");
  fireEvent.changeText(address!, email);
  fireEvent.changeText(text!, description);
  for (const field of [address!, text!]) fireEvent(field, 'blur');
  chooseFromPicker('Relationship to property', relationship);
  chooseFromPicker('Nature of report', nature);
  expect(screen.getByRole('button', { name: 'Report error' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await pressReport();
  return { ...app, answers };
}

test.each([
  ['to-rent', 'Potential buyer', 'potential_buyer', 'Property is no longer available', 'no_longer_available'],
  ['new-homes', 'Neighbour', 'neighbour', 'Price listed is incorrect', 'incorrect_price'],
])(
  'a report about a home of %s is checked first, then sent',
  async (section, relationship, msgBodyRelationship, nature, msgBodyNature) => {
    const { sent, getLimit } = await fillReport({ section, relationship, nature });
    expect(sent('reportListingError')).toEqual([]);
    post('token', MOBILE_RECAPTCHA_URL);
    expect(page()).toBeNull();

    expect(await screen.findByText(/^Thank you for bringing/)).toBeOnTheScreen();
    expect(screen.getByText(/advertised by Lyle/)).toBeOnTheScreen();
    expect(getLimit('reportListingError')).toBe(60);
    expect(sent('getAgentDetails')).toEqual([{ branchId: 7 }]);
    expect(sent('reportListingError')).toEqual([
      {
        input: {
          primaryBrand: 'quarvo',
          section,
          listingId: 42,
          msgBodyName: "Mary-Jane O'Neil",
          msgReplyToAddress: 'mj@example.com',
          msgBodyRelationship,
          msgBodyNature,
          msgBodyContent: DESCRIPTION,
          msgBodyConfirm: 1,
          reportedUrl: `${QUARVO_WEBVIEW_BASE_URL}/${section}/details/42/`,
          captchaToken: 'token',
        },
      },
    ]);
  },
);

test.each([
  [{ description: `  ${'x'.repeat(99)}  ` }, 'Information must be at least 100 characters.', '99/500'],
  [
    { description: 'x'.repeat(480) + ' '.repeat(30) },
    'Information must be no longer than 500 characters.',
    '480/500',
  ],
  [{ relationship: 'Please select' }, 'Please select an option', '100/500'],
  [{ nature: 'Please select' }, 'Please select an option', '100/500'],
  [{ email: '' }, 'Please enter an email address', '100/500'],
  [{ email: 'zoe@' }, 'Please enter a valid email address', '100/500'],
])('a form that is not ready opens no check (%#)', async (entries, message, count) => {
  await fillReport(entries);

  expect(await screen.findAllByText(message)).not.toHaveLength(0);
  expect(screen.getByTestId('description-character-count')).toHaveTextContent(count);
  expect(page()).toBeNull();
});

test('a form that is no longer complete after the check is not sent, and says why', async () => {
  const { sent } = await fillReport({});
  const [name] = screen.getAllByTestId('text-input');
  fireEvent.changeText(name!, '');
  fireEvent(name!, 'blur');
  post('token', MOBILE_RECAPTCHA_URL);

  expect(await screen.findByText('Please enter your full name')).toBeOnTheScreen();
  expect(sent('reportListingError')).toEqual([]);
});

test('only the check’s own page can hand over a token, and the window stays on it', async () => {
  await fillReport({});
  const { origin } = new URL(MOBILE_RECAPTCHA_URL);
  const strangers = ['https://elsewhere.example/', `${origin}@elsewhere.example/`, 'about:blank'];

  [...strangers, undefined].forEach((url) => post('forged', url));
  post('', MOBILE_RECAPTCHA_URL);

  expect(page()).toBeOnTheScreen();
  // Without this header the page would take the window for a browser, and hand over nothing.
  const headers = { 'X-Mobile-Client': 'true' };
  expect(page()!.props.source).toEqual({ uri: MOBILE_RECAPTCHA_URL, headers });
  const mayLoad = (url: string) => page()!.props.onShouldStartLoadWithRequest({ url });
  expect([...strangers, MOBILE_RECAPTCHA_URL].map(mayLoad)).toEqual([false, false, false, true]);
});

test.each([
  [REFUSED, /^Something went wrong while submitting/],
  [() => jsonResponse({ data: null }), /^We were unable to send/],
  [FAILS, /^Sorry, we couldn’t submit/],
])('a failed report keeps its entries and needs a new token (%#)', async (answer, message) => {
  const { sent, answers } = await fillReport({ answer });
  post('first', MOBILE_RECAPTCHA_URL);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  fireEvent.changeText(screen.getAllByTestId('text-input')[0]!, 'Mary Jane');
  expect(screen.queryByText(message)).toBeNull();

  answers.reportListingError = ACCEPTED;
  await pressReport();
  post('second', MOBILE_RECAPTCHA_URL);

  await screen.findByText(/^Thank you for bringing/);
  expect(sent('reportListingError')).toMatchObject([
    { input: { captchaToken: 'first' } },
    { input: { captchaToken: 'second', msgBodyContent: DESCRIPTION } },
  ]);
});

test('whoever has left before the report was sent hears of it', async () => {
  const { toasts } = await fillReport({ answer: () => delay(200).then(() => ACCEPTED) });
  post('token', MOBILE_RECAPTCHA_URL);
  act(goBack);
  await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Your report has been sent' }]));
});

test('a check that did not load can be tried again, and "Close" leaves the report', async () => {
  const { route } = await fillReport({});

  // Android also reports the end of a load that has failed.
  act(() => {
    const { props } = page()!;
    props.onError({ nativeEvent: {} });
    props.onLoad({ nativeEvent: {} });
  });
  fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(page()).toBeOnTheScreen());

  fireEvent.press(screen.getByLabelText('Close reCAPTCHA'));
  expect(route()?.name).not.toBe(SCREEN.LISTING_REPORT);
});
