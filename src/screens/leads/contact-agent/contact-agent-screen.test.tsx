/*
 * These tests open the whole screen in the app's navigation and work it as a user would, by labels
 * and visible text. Each one sets the server's answers by operation name, then checks what was
 * sent, which events went out, what is left in storage and which route is on top. Where the order
 * of events matters, an answer is held back until the test gives it, so that a sign-out, a step
 * back or a second form can come in between.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { signOut } from '@/features/account/sign-out';
import { getContactedListings } from '@/features/listing/model';
import { USER } from '@/graphql';
import { goBack, navigate, SCREEN, type ContactAgentRouteParams } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';
import { client } from '@/services/network';
import { readNuskLeadData } from '@/state/serious-buyer';
import { getItem, initEncryptedStorage, setItem, storage, StorageKeys } from '@/storage';
import { logger } from '@/utils/logger';
import { chooseFromPicker } from '@test/choose-from-picker';
import { FAILS, HANGS, renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';
import { sampleAnswer } from '@test/sample-answers';
import { typeInto } from '@test/type-into';

/**
 * A home for sale, so the form asks for postcode and situation unless a test overrides the
 * section. The ID is a string here, while the requests carry the number 5.
 */
const LISTING: ContactAgentRouteParams = {
  listingId: '5',
  title: '2 bed flat',
  displayAddress: 'Lime Walk',
  agent: 'Lyle',
  section: 'for-sale',
  pricing: { label: '£300,000', internalValue: 300_000 },
  image: { filename: 'front.jpg' },
  analyticsTaxonomy: { groupId: 2 },
};
/**
 * These are the values as a lead should carry them, not quite as `fillIn` types them: the tests
 * that compare a lead with this also prove that the blanks and the dot were tidied away.
 */
const TYPED = { name: "Zoë O'Neil", email: 'zoe@example.com', phone: '07700 900123', message: 'A secret' };
/**
 * `rememberMe` has to be true, as a stored record without it is read as an empty form. The
 * situation is found again by its `value`; the label shown comes from the form's own options.
 */
const REMEMBERED = {
  ...TYPED,
  postcode: 'OX2 6RJ',
  senderPropertyStatus: { value: 'first_time_buyer', label: 'I am a first-time buyer' },
  rememberMe: true,
};
/**
 * The record of signed-out people. Tests with a signed-in user store theirs under
 * `lead-form-values_7`, so a leak from one to the other shows up here.
 */
const SIGNED_OUT_KEY = 'lead-form-values_loggedout';
const ACCEPTED = { createEmailLead: { success: true, uniqueLeadIdentifier: 'lead-1' } };
const NOT_SENT = 'There was a problem submitting this form.';

/**
 * The test's own answers are spread last, so a `createEmailLead` among them replaces the accepting
 * one. Answers to other operations are added beside it.
 */
function open(listing: Partial<ContactAgentRouteParams> = {}, { answers, ...options }: RenderOptions = {}) {
  return renderScreen(
    SCREEN.CONTACT_AGENT,
    { ...LISTING, ...listing },
    { ...options, answers: { createEmailLead: ACCEPTED, ...answers } },
  );
}

const field = (label: string) => screen.getByLabelText(label);
/**
 * Only presses. The lead goes out asynchronously, so a test has to wait for a text, an event or a
 * request before it checks the outcome.
 */
const send = () => fireEvent.press(screen.getByLabelText('Send enquiry'));
const optOutBox = () => screen.queryByLabelText(/^I do not wish/);
/**
 * `ago` is in milliseconds. With the default of 0 the last follow-up was just now, so the
 * follow-up form isn't offered and an accepted lead ends on the confirmation screen.
 */
const followedUp = (ago = 0) => storage.set(StorageKeys.FOLLOW_UP_FORM_STORAGE_KEY, Date.now() - ago);

/**
 * Types untidy input on purpose: the address ends in a blank and the phone number goes in as
 * 07700.900123, yet the lead must hold 07700 900123.
 */
function fillIn() {
  fireEvent.changeText(field('Full name'), TYPED.name);
  fireEvent.changeText(field('Email address'), `${TYPED.email} `);
  // Some write it with dots.
  fireEvent.changeText(field('Phone number'), TYPED.phone.replace(' ', '.'));
  fireEvent.changeText(field('Message'), TYPED.message);
  // A form about a home to rent has neither postcode nor situation, and `field` throws when its
  // label isn't found.
  if (!screen.queryByText('Current postcode')) return;
  // A keyboard's suggestion ends in a blank.
  fireEvent.changeText(field('Current postcode'), 'OX2 6RJ ');
  chooseFromPicker('Your situation', 'I am a first-time buyer');
}

/**
 * Suits only a lead that is accepted: after a refusal the button stays on the screen and the wait
 * times out.
 */
async function sendLead() {
  fillIn();
  send();
  await waitFor(() => expect(screen.queryByLabelText('Send enquiry')).not.toBeOnTheScreen());
}

/**
 * An answer that arrives when the test says so. The promise runs its callback at once, so
 * `resolve` is set before `give` can be called. The async `act` lets the updates that follow from
 * the answer finish before the test goes on.
 */
function lateAnswer() {
  let resolve: (answer: object) => void;
  const promise = new Promise<object>((settle) => (resolve = settle));
  return { answer: () => promise, give: (answer: object) => act(async () => resolve(answer)) };
}

beforeAll(initEncryptedStorage);
beforeEach(() => void readNuskLeadData());

/**
 * The order counts: it is the order of the fields in the form, and the messages are compared as
 * one string, joined by "|".
 */
const CONTACT_ERRORS = ['Full name required', 'Email address required', 'Phone number required'];

const BUYER_ERRORS = [
  ...CONTACT_ERRORS,
  'Please enter a postcode',
  'Please select the option that best reflects your status',
];

it.each([
  ['to-rent', CONTACT_ERRORS],
  ['for-sale', BUYER_ERRORS],
  ['new-homes', BUYER_ERRORS],
])('names every error of an empty %s form and sends nothing', async (section, errors) => {
  const { sent, events } = await open({ section });
  expect(screen.queryAllByText('Current postcode')).toHaveLength(section === 'to-rent' ? 0 : 1);
  typeInto(field('Email address'), '');
  send();

  errors.forEach((error) => expect(screen.getByText(error)).toBeOnTheScreen());
  await waitFor(() =>
    expect(events('Listing Lead Send Error')).toMatchObject([
      { taxonomy: { error_reason: errors.join('|') } },
    ]),
  );
  // Checked last, once the error event has shown that the press was dealt with. Any earlier, an
  // empty list would prove little.
  expect(sent('createEmailLead')).toEqual([]);
});

it('names the agent and the home, at the price that the server has now', async () => {
  const home = { title: '2 bed flat', displayAddress: 'Lime Walk' };
  // The screen takes over an answer only if its `__typename` is ListingData. Without it the price
  // would stay at the £300,000 the form was opened with.
  const listingDetails = { __typename: 'ListingData', pricing: { label: '£290,000' }, ...home };
  const { sent } = await open({}, { answers: { getListingDetails: { listingDetails } } });
  expect(sent('getListingDetails')).toMatchObject([{ listingId: 5 }]);
  await screen.findByText('£290,000');
  // The agent isn't part of the server's answer, so this also shows that the route's own details
  // outlive the newer ones.
  for (const text of ['Lyle', '2 bed flat', 'Lime Walk']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByTestId('contact-agent-screen-listing-details-image')).toBeOnTheScreen();
});

it('checks a field when it is left, and reports that', async () => {
  const { events } = await open();
  fireEvent.changeText(field('Full name'), 'John');
  fireEvent(field('Full name'), 'blur');

  expect(screen.getByText(/^Please enter both your first and last names/)).toBeOnTheScreen();
  // Leaving one field checks that field alone; the address, still empty, isn't complained about
  // yet.
  expect(screen.queryByText('Email address required')).toBeNull();
  // On the way to the second name.
  fireEvent.changeText(field('Full name'), 'John ');
  // The blank must survive while the user types. Were the value trimmed on each change, "John "
  // would turn back into "John" and the second name would be joined to it.
  expect(field('Full name').props.value).toBe('John ');
  await waitFor(() =>
    expect(events('Lead Form Interaction')).toMatchObject([
      { taxonomy: { form_interaction: 'click_full_name' } },
    ]),
  );
});

const BUYER = { postcode: 'OX2 6RJ', senderPropertyStatus: 'first_time_buyer' };

// The second column is what the section adds to the lead, the third the situation handed on to the
// serious-buyer state. A home to rent adds nothing and hands on no situation.
it.each([
  ['for-sale', { ...BUYER, requestPropertyDetails: false }, 'first_time_buyer'],
  ['new-homes', { ...BUYER, requestPropertyDetails: true }, 'first_time_buyer'],
  ['to-rent', {}, undefined],
])('sends one %s lead on a double press, and logs none of it', async (section, sectionFields, handedOver) => {
  // The message differs from the one typed later, so the check of the record at the end proves
  // that it was written anew. For a home to rent, postcode and situation aren't asked for, yet
  // they must stay in the record as they were.
  const remembered = { ...REMEMBERED, message: 'An earlier one' };
  const { sent, events, getLimit } = await open(
    { section },
    { prepare: () => setItem(SIGNED_OUT_KEY, remembered) },
  );
  const info = jest.spyOn(logger, 'info');
  fillIn();
  const button = screen.getByLabelText('Send enquiry');
  // Within one act the button is not yet drawn as disabled.
  act(() => [button, button].forEach((same) => fireEvent.press(same)));

  await waitFor(() =>
    expect(events('Listing Lead Sent')).toMatchObject([{ taxonomy: { lead_id: 'lead-1' } }]),
  );
  await screen.findByText('1/4');
  // A list of exactly one lead shows that the second press was ignored. `toEqual` also fails on an
  // extra field, such as a remembered postcode sent for a home to rent.
  expect(sent('createEmailLead')).toEqual([
    { id: 5, lead: { ...TYPED, isMobileApp: true, ...sectionFields } },
  ]);
  expect(getLimit('createEmailLead')).toBe(60);
  expect(getContactedListings()).toEqual(['5']);
  expect(getItem(SIGNED_OUT_KEY)).toEqual(REMEMBERED);
  expect(readNuskLeadData()?.senderPropertyStatus).toBe(handedOver);
  // The three patterns are taken from the message, the postcode and the situation, so a logged
  // lead would match.
  expect(JSON.stringify(info.mock.calls)).not.toMatch(/secret|OX2|first_time/);
});

it.each([
  ['refused', { createEmailLead: { success: false } }],
  ['not answered', FAILS],
])('keeps the form and leaves no trace of a lead that is %s', async (_, failure) => {
  let attempts = 0;
  // One failure is a plain answer and the other a function, so both are brought to a function
  // here.
  const fail = typeof failure === 'function' ? failure : () => failure;
  // `attempts` is 0 at the first request, which fails, and 1 at the second, which is accepted. So
  // the same form can be sent again after the failure.
  const { sent, events } = await open(
    {},
    { answers: { createEmailLead: () => (attempts++ ? ACCEPTED : fail({})) } },
  );
  fillIn();
  send();

  await screen.findByText(NOT_SENT);
  expect(field('Message')).toHaveDisplayValue(TYPED.message);
  expect(getContactedListings()).toEqual([]);
  // Neither the device's record nor the serious-buyer state may hold anything, as both are filled
  // only by a lead that was accepted.
  expect([getItem(SIGNED_OUT_KEY), readNuskLeadData()]).toEqual([null, null]);
  expect([...events('Listing Lead Sent'), ...sent('updateUnregisteredUserConsents')]).toEqual([]);

  // Leaving the field takes the blank away. A line that came back then would push the button from under the finger.
  fireEvent.changeText(field('Phone number'), `${TYPED.phone} `);
  expect(screen.getByText(NOT_SENT)).toBeOnTheScreen();
  // The blank left the number the same, so the line stayed. A different number is a real change
  // and takes it away.
  fireEvent.changeText(field('Phone number'), '01632 960001');
  expect(screen.queryByText(NOT_SENT)).toBeNull();

  send();
  await screen.findByText('1/4');
});

it('tells the agent the situation that was picked', async () => {
  const situations = {
    'I am a first-time buyer': 'first_time_buyer',
    "I am an investor/I'm hoping to invest": 'looking_to_invest',
    'I do not have a property to sell': 'no_property_to_sell',
    'I have an offer on my property': 'offer_on_own_property',
    Other: 'other',
    'I have a property to let': 'property_to_let',
    'I have a property to sell': 'property_to_sell',
    'I have recently sold': 'recently_sold',
  };
  // A refusal keeps the form open, so every situation can be sent from the same screen.
  const { sent } = await open({}, { answers: { createEmailLead: { createEmailLead: { success: false } } } });
  fillIn();
  for (const label of Object.keys(situations)) {
    chooseFromPicker('Your situation', label);
    send();
    // Each refusal is awaited before the next pick, since a press during sending would be ignored
    // and the list of leads would come out short.
    await screen.findByText(NOT_SENT);
  }
  // `Object.keys` and `Object.values` run in the same order, so the third lead, for example, must
  // carry `no_property_to_sell`.
  expect(sent('createEmailLead')).toMatchObject(
    Object.values(situations).map((senderPropertyStatus) => ({ lead: { senderPropertyStatus } })),
  );
});

it('counts an accepted lead as sent although the consent fails, and closes past the sent form', async () => {
  const { route } = await open(
    {},
    { prepare: followedUp, answers: { updateUnregisteredUserConsents: FAILS } },
  );
  await sendLead();

  expect(route()?.name).toBe(SCREEN.LEAD_FORM_CONFIRMATION_SCREEN);
  // The confirmation was pushed on top of the form, so one step back would show the form that was
  // already sent. Closing has to go past it, to the search.
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
});

it('fills in what was remembered, and leaves that as it was when the box is unticked', async () => {
  const { sent } = await open({}, { prepare: () => setItem(SIGNED_OUT_KEY, REMEMBERED) });
  expect(screen.getByText(REMEMBERED.senderPropertyStatus.label, { hidden: true })).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Save contact details on this device'));
  expect(screen.getByLabelText('Save contact details on this device')).not.toBeChecked();
  expect(field('Message')).toHaveDisplayValue(TYPED.message);
  expect(field('Message').props.maxLength).toBe(200);
  fireEvent.changeText(field('Message'), 'Another');
  // The counter shows what is left: 200 characters less the 7 of "Another" makes 193.
  expect(screen.getByText('193')).toBeOnTheScreen();
  send();

  await screen.findByText('1/4');
  expect(sent('createEmailLead')).toMatchObject([{ lead: { ...TYPED, ...BUYER, message: 'Another' } }]);
  // With the box unticked nothing is written, so the record still has its old message and not
  // "Another". Unticking doesn't delete it either.
  expect(getItem(SIGNED_OUT_KEY)).toEqual(REMEMBERED);
});

// The first row types the account's own address, which is remembered as an empty string, so the
// next form takes the account's new one. The second types a different address, which is remembered
// as it is and wins over the account's.
it.each([
  ['ada@example.com', 'new@example.com'],
  ['work@example.com', 'work@example.com'],
])(
  'after a lead from %s and a change of the account’s name and address, the next is from %s',
  async (typed, next) => {
    // The answer reads this variable at each request, so assigning a new account below changes
    // what the next request for the user gets.
    let account = { name: TYPED.name, email: 'ada@example.com' };
    await open({}, { user: {}, answers: { fetchUser: () => ({ user: { ...TEST_USER, ...account } }) } });
    fillIn();
    fireEvent.changeText(field('Email address'), typed);
    send();
    await screen.findByText('1/4');

    account = { name: 'Zoë Byron', email: 'new@example.com' };
    act(() => navigate(SCREEN.CONTACT_AGENT, LISTING));
    // The typed name was the account's own, so it was remembered as empty too and follows the
    // account. The phone number below comes from the record.
    await waitFor(() => expect(field('Full name')).toHaveDisplayValue(account.name));
    expect(field('Email address')).toHaveDisplayValue(next);
    expect(field('Phone number')).toHaveDisplayValue(TYPED.phone);
  },
);

it('gives an emptied name or address back to the account once the field is left, or the form is sent', async () => {
  // The record's name and address differ from the account's. The form starts with the remembered
  // ones, so it is clear when the account's take their place.
  const { sent } = await open(
    {},
    { user: { name: 'Ada Byron' }, prepare: () => setItem('lead-form-values_7', REMEMBERED) },
  );
  const account = { name: 'Ada Byron', email: TEST_USER.email };
  await waitFor(() => expect(field('Full name')).toHaveDisplayValue(TYPED.name));
  for (const [label, value] of [
    ['Full name', account.name],
    ['Email address', account.email],
  ] as const) {
    fireEvent.changeText(field(label), '');
    // An emptied field stays empty while it is being edited, or nobody could clear it to type
    // something else. Only leaving it brings the account's value in.
    expect(field(label)).toHaveDisplayValue('');
    fireEvent(field(label), 'blur');
    expect(field(label)).toHaveDisplayValue(value);
    // Emptied again but not left, so that sending has to fill it in by itself.
    fireEvent.changeText(field(label), '');
  }

  send();
  await screen.findByText('1/4');
  expect(sent('createEmailLead')).toMatchObject([{ lead: account }]);
});

it('leaves the next guest nothing of a user whose record could not be loaded', async () => {
  await open({}, { prepare: followedUp, answers: { fetchUser: FAILS } });
  await sendLead();
  // The lead did go out, or `sendLead` would have timed out. Even so, what was typed isn't kept
  // under the guests' key.
  expect(getItem(SIGNED_OUT_KEY)).toBeNull();
});

it('leaves the next user nothing of somebody who signs out while the lead is on its way', async () => {
  const lead = lateAnswer();
  const { sent } = await open({}, { user: {}, answers: { createEmailLead: lead.answer } });
  fillIn();
  send();
  // The request must be under way before the sign-out; otherwise the test would cover a lead sent
  // by a guest.
  await waitFor(() => expect(sent('createEmailLead')).toHaveLength(1));
  await act(() => signOut());
  await lead.give(ACCEPTED);

  // The lead was accepted, but in a session that had ended by then. Neither the contacted listings
  // nor the serious-buyer state may pass it on to whoever comes next.
  expect([getContactedListings(), readNuskLeadData()]).toEqual([[], null]);
});

it('fills only the untouched fields when the user arrives late', async () => {
  const user = lateAnswer();
  await open(
    {},
    {
      user: {},
      answers: { fetchUser: user.answer },
      // The empty name makes the form fall back on the account's, while the postcode comes from
      // this record. Its phone number must lose to the one typed before the user arrived.
      prepare: () => setItem('lead-form-values_7', { ...REMEMBERED, name: '' }),
    },
  );
  fireEvent.changeText(field('Phone number'), '01632 960001');
  await user.give({ user: { ...TEST_USER, name: 'Ada Byron' } });

  await waitFor(() => expect(field('Current postcode')).toHaveDisplayValue('OX2 6RJ'));
  expect(field('Full name')).toHaveDisplayValue('Ada Byron');
  expect(field('Phone number')).toHaveDisplayValue('01632 960001');
});

it('fills in a name that was emptied before the user arrived', async () => {
  const user = lateAnswer();
  await open({}, { user: {}, answers: { fetchUser: user.answer } });
  fireEvent.changeText(field('Full name'), '');
  // With no account known yet, there is nothing to put in the field's place, so leaving it shows
  // the error. That error has to go once the account's name fills the field.
  fireEvent(field('Full name'), 'blur');
  expect(screen.getByText('Full name required')).toBeOnTheScreen();

  await user.give({ user: { ...TEST_USER, name: 'Ada Byron' } });
  await waitFor(() => expect(field('Full name')).toHaveDisplayValue('Ada Byron'));
  expect(screen.queryByText('Full name required')).toBeNull();
});

it('goes out with what it was showing when the session ended, and leaves guests’ details as they were', async () => {
  // Name and address differ from the account's, so guests' details that slipped into the form or
  // the lead after the sign-out would be noticed.
  const guests = { ...REMEMBERED, name: 'Grace Hopper', email: 'grace@example.com' };
  const { sent } = await open(
    { section: 'to-rent' },
    { user: { name: 'Ada Byron' }, prepare: () => setItem(SIGNED_OUT_KEY, guests) },
  );
  await waitFor(() => expect(field('Full name')).toHaveDisplayValue('Ada Byron'));
  fireEvent.changeText(field('Phone number'), '01632 960001');
  await act(() => signOut());
  send();

  await screen.findByText('1/4');
  // The account's name and address were on show when the session ended, so they still go out. The
  // message is empty, which shows that the guests' remembered one wasn't filled in.
  const lead = { name: 'Ada Byron', email: TEST_USER.email, phone: '01632 960001', message: '' };
  expect(sent('createEmailLead')).toMatchObject([{ lead }]);
  expect(getItem(SIGNED_OUT_KEY)).toEqual(guests);
});

it('keeps nothing that was typed before the session ended for the next user', async () => {
  await open({}, { user: { name: 'Ada Byron' } });
  await waitFor(() => expect(field('Full name')).toHaveDisplayValue('Ada Byron'));
  fillIn();
  await act(() => signOut({ isInterruption: true }));
  // The session's end alone doesn't clear the form, so the person can carry on. It is emptied only
  // when a different user turns up.
  expect(field('Message')).toHaveDisplayValue(TYPED.message);

  // Another `userId` makes this a different person. Writing to the cache puts them in place while
  // the form stays open.
  const data = sampleAnswer(USER, { user: { ...TEST_USER, userId: 8, name: 'Grace Hopper' } });
  await act(async () => void client.writeQuery({ query: USER, data }));
  await waitFor(() => expect(field('Full name')).toHaveDisplayValue('Grace Hopper'));
  for (const label of ['Phone number', 'Current postcode', 'Message'])
    expect(field(label)).toHaveDisplayValue('');
});

describe('the newsletter', () => {
  const consent = (agreed: boolean) => ({ consents: [{ id: 22, agreed }], isLegacyConsents: false });

  it('is declined for a signed-out person who ticks the box, if only below the sent form, and is not asked again', async () => {
    const lead = lateAnswer();
    const { sent } = await open({}, { answers: { createEmailLead: lead.answer } });
    fillIn();
    send();
    // Ticked after the press but before the answer: the choice is read when the lead has been
    // accepted, not when it is sent.
    fireEvent.press(optOutBox()!);
    await lead.give(ACCEPTED);
    await screen.findByText('1/4');
    expect(sent('updateUnregisteredUserConsents')).toEqual([
      { input: { ...consent(false), email: TYPED.email } },
    ]);

    act(() => navigate(SCREEN.CONTACT_AGENT, LISTING));
    expect(optOutBox()).toBeNull();
    await sendLead();
    // Still the one request from the first lead. After an answer has been given, neither the box
    // nor a second consent comes up.
    expect(sent('updateUnregisteredUserConsents')).toHaveLength(1);
  });

  it('is agreed to for a signed-in user who leaves it', async () => {
    const { sent } = await open({}, { user: {} });
    await waitFor(() => expect(optOutBox()).toBeOnTheScreen());
    await sendLead();
    await waitFor(() => expect(sent('updateUserConsents')).toEqual([{ input: consent(true) }]));
  });

  it('does not hold up a lead whose user cannot be asked, and is then left alone', async () => {
    // The request for the user never ends, so a form that waited for it before sending would hang
    // here and `sendLead` would time out.
    const { route, sent } = await open({}, { user: {}, prepare: followedUp, answers: { fetchUser: HANGS } });
    await sendLead();
    expect(route()?.name).toBe(SCREEN.LEAD_FORM_CONFIRMATION_SCREEN);
    expect(sent('updateUserConsents')).toEqual([]);
  });
});

describe('after the lead', () => {
  const FLAG = [AmplitudeFlag.NUSK_SERIOUS_BUYER_NON_DIRORIDI];
  const DAY = 24 * 60 * 60 * 1000;

  // `days` is the time since the last follow-up, undefined for none. At 14 days the form is
  // offered again, at 13.9 it isn't, whatever the flag says. The serious-buyer questions need both
  // the flag and a suitable group: 2 gets them, 36 and null don't.
  it.each([
    { groupId: 2, flags: [], days: undefined, next: SCREEN.FOLLOW_UP_FORM },
    { groupId: 2, flags: FLAG, days: 14, next: SCREEN.NUSK_SB_QUESTIONS },
    { groupId: 36, flags: FLAG, days: undefined, next: SCREEN.FOLLOW_UP_FORM },
    { groupId: null, flags: FLAG, days: undefined, next: SCREEN.FOLLOW_UP_FORM },
    { groupId: 2, flags: FLAG, days: 13.9, next: SCREEN.LEAD_FORM_CONFIRMATION_SCREEN },
  ])(
    'group $groupId, flags $flags, followed up $days days ago: $next',
    async ({ groupId, flags, days, next }) => {
      const { route } = await open(
        { analyticsTaxonomy: { groupId } },
        { flags, prepare: () => days && followedUp(days * DAY) },
      );
      await sendLead();
      expect(route()?.name).toBe(next);
    },
  );

  it('leaves a screen alone that was opened meanwhile, and moves on with its home from the form on return', async () => {
    const lead = lateAnswer();
    const { route, sent } = await open({ uprn: '100' }, { answers: { createEmailLead: lead.answer } });
    fillIn();
    send();
    // Opens another screen on top of the form while the lead is still on its way.
    fireEvent.press(screen.getByText('Terms of Use'));
    await lead.give(ACCEPTED);
    await waitFor(() => expect(sent('updateUnregisteredUserConsents')).toHaveLength(1));
    // The button is free again once sending is over, so only now does an unchanged route prove
    // anything. The form lies under the legal screen, hence `hidden`.
    await waitFor(() => expect(screen.getByLabelText('Send enquiry', { hidden: true })).toBeEnabled());
    expect(route()).toMatchObject({ name: SCREEN.LEGAL_SCREEN, params: { path: 'terms' } });

    act(goBack);
    // Coming back is what moves the form on, without a second press.
    await screen.findByText('1/4');
    const { image, agent } = LISTING;
    expect(route()?.params).toMatchObject({ listingId: '5', uprn: '100', agent, image, groupId: 2 });
  });

  it('tells somebody who has left that it failed', async () => {
    const lead = lateAnswer();
    const { toasts } = await open({}, { answers: { createEmailLead: lead.answer } });
    fillIn();
    send();
    act(goBack);
    await lead.give({ createEmailLead: { success: false } });

    // The form is gone and can't show its own line, so the failure comes as a toast.
    await waitFor(() => expect(toasts()).toMatchObject([{ type: 'error', heading: NOT_SENT }]));
  });
});

describe('a form that is opened while an enquiry about its home is being sent', () => {
  const STILL_SENDING = 'Your enquiry is still being sent.';
  const SENT = { type: 'success', heading: 'Your enquiry has been sent', text: 'Lime Walk' };
  const openAgain = (listing = LISTING) => act(() => navigate(SCREEN.CONTACT_AGENT, listing));

  // Sends a lead and goes back before it is answered. The first request waits for `leads[0]` and
  // the second for `leads[1]`, so a test can end either one alone; there is no answer for a third.
  async function leaveWhileSending(options?: RenderOptions) {
    const leads = [lateAnswer(), lateAnswer()];
    let asked = 0;
    const answers = { createEmailLead: () => leads[asked++]!.answer() };
    const app = await open({}, { ...options, answers });
    fillIn();
    send();
    await waitFor(() => expect(app.sent('createEmailLead')).toHaveLength(1));
    act(goBack);
    return { ...app, leads };
  }

  it.each([
    ['sent', ACCEPTED, SENT],
    [
      'refused',
      { createEmailLead: { success: false } },
      { type: 'error', heading: NOT_SENT, text: 'Lime Walk' },
    ],
  ])('says so, and can send one of its own once that is %s', async (_, answer, toast) => {
    const { sent, toasts, route, leads } = await leaveWhileSending();
    openAgain();
    expect(screen.getByText(STILL_SENDING)).toBeOnTheScreen();
    expect(screen.getByLabelText('Send enquiry')).toBeBusy();
    fillIn();
    fireEvent.changeText(field('Message'), 'Another matter');
    // This press must do nothing while the first enquiry is under way. The count of one lead
    // further down confirms it.
    send();

    await leads[0]!.give(answer);
    await waitFor(() => expect(toasts()).toMatchObject([toast]));
    expect(screen.queryByText(STILL_SENDING)).toBeNull();
    // The end of the first enquiry concerns a form that was closed. This one must not be moved on
    // or emptied by it.
    expect(route()?.name).toBe(SCREEN.CONTACT_AGENT);
    expect(field('Message')).toHaveDisplayValue('Another matter');
    expect(sent('createEmailLead')).toHaveLength(1);

    send();
    await waitFor(() => expect(sent('createEmailLead')).toHaveLength(2));
    expect(sent('createEmailLead')[1]).toMatchObject({ lead: { message: 'Another matter' } });
  });

  it('is free where it is about another home', async () => {
    await leaveWhileSending();
    // The block goes by listing ID, so 6 is free while 5 is still being sent.
    openAgain({ ...LISTING, listingId: '6' });
    expect(screen.queryByText(STILL_SENDING)).toBeNull();
    expect(screen.getByLabelText('Send enquiry')).toBeEnabled();
  });

  it('is free for the next user, whose own enquiry is not over with the last one’s', async () => {
    const { sent, leads } = await leaveWhileSending({ user: {} });
    await act(() => signOut());
    openAgain();
    expect(screen.queryByText(STILL_SENDING)).toBeNull();
    fillIn();
    send();
    await waitFor(() => expect(sent('createEmailLead')).toHaveLength(2));
    act(goBack);
    // This ends the first user's enquiry about listing 5. It is taken off the set of its own
    // session, so the second user's mark for the same listing stays and the form opened next still
    // has to wait.
    await leads[0]!.give(ACCEPTED);
    openAgain();
    expect(screen.getByText(STILL_SENDING)).toBeOnTheScreen();
  });
});
