import { AmplitudeFlag, FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';

import { DEMO_PASSWORD } from '../../../demo/world/accounts';
import { LISTING_IDS } from '../../../demo/world/listings';
import { expect, test, type Phone } from '../support';

// What no address opens, because a screen shows it only once something was pressed.

interface State {
  name: string;
  address: string;
  account?: 'owner';
  flag?: keyof typeof FLAG_SWITCH_VALUES;
  reach: (phone: Phone) => Promise<void>;
  shows: string;
  /** Where TalkBack goes on, as the pressed control has gone. */
  reads?: string;
}

const STATES: State[] = [
  {
    name: 'feedback is sent',
    address: '/feedback-form?category=bug&title=Report+a+bug',
    async reach(phone) {
      await phone.type('feedback-input', 'The map stays grey until I move it.');
      await phone.press('Submit');
    },
    shows: 'Thank you for your feedback',
    reads: 'Thank you for your feedback',
  },
  {
    name: 'a good rating leads to the store',
    address: '/account',
    reach: (phone) => phone.press('Give positive feedback'),
    shows: 'Thanks! Would you mind rating us?',
  },
  {
    name: 'the matches are rated',
    address: '/for-sale/property/oxford/?semantic_keywords=south_facing_garden&semantic_keywords=home_office',
    flag: AmplitudeFlag.SEMANTIC_SEARCH,
    async reach(phone) {
      for (let page = 0; page < 9 && !phone.shows('Very useful'); page++) await phone.scroll();
      await phone.press('Very useful');
    },
    shows: 'Feedback received',
    reads: 'Feedback received',
  },
  {
    name: 'the link for a new password is sent',
    address: '/forgot-password',
    async reach(phone) {
      await phone.type('Email', 'owner@example.com');
      await phone.press('Change password');
    },
    shows: 'Please check your email',
    reads: 'Please check your email',
  },
  {
    name: 'the password is changed',
    address: '/change-password',
    account: 'owner',
    async reach(phone) {
      await phone.type('Current password', DEMO_PASSWORD);
      await phone.type('New password', 'Quarvo-demo-2');
      await phone.type('Confirm new password', 'Quarvo-demo-2');
      await phone.press('Change password');
    },
    shows: 'Your password has been changed.',
    reads: 'Your password has been changed.',
  },
  {
    name: 'a passcode follows the address',
    address: '/authentication?authenticationType=sign-in',
    flag: AmplitudeFlag.AUTH_REFACTOR,
    async reach(phone) {
      await phone.type('Email address', 'owner@example.com');
      await phone.press('Next');
    },
    shows: 'We sent a code to your email',
  },
  {
    name: 'buying schemes are explained among the filters',
    address: '/search-filters?geoIdentifier=oxford&geoLabel=Oxford',
    reach: (phone) => phone.press('More information about buying schemes'),
    shows: 'Savings filter',
    reads: 'Savings filter',
  },
  {
    name: 'the savings of a new home are explained',
    address: `/listing-details?listingId=${LISTING_IDS.newHomeWithSchemes}`,
    reach: (phone) => phone.press('Learn more'),
    shows: 'listing-available-savings-dialog-container',
  },
  {
    name: 'a buyer is asked before the questions are left',
    address: '/sample?of=nusk-no-mip',
    reach: (phone) => phone.press('Exit serious buyer'),
    shows: 'Exit anyway',
    reads: "Are you sure that you want to exit? You won't be able to return",
  },
  {
    name: 'an agent’s valuation is booked',
    address: '/book-an-agent-valuation',
    async reach(phone) {
      await phone.type('Your postcode', 'AB1 2CD');
      await phone.pressEnter();
      await phone.choose('picker', '2 Meadow Close, Oxford, AB1 2CD');
      await phone.press('step-button');
      await phone.press('Just curious');
      await phone.press('Next');
      await phone.type('Full name', 'Olivia Hart');
      await phone.type('Email address', 'owner@example.com');
      await phone.type('Telephone number', '07700 900123');
      await phone.press('Next');
      await phone.press('contact-agents-button');
    },
    shows: 'Enquiry sent to:',
    reads: 'Your enquiry has been sent to your chosen agents.',
  },
];

for (const { name, address, account, flag, reach, shows, reads } of STATES) {
  test(name, async ({ takePhone }) => {
    const phone = await takePhone({ account, flags: flag && { [flag]: FLAG_SWITCH_VALUES[flag] } });
    await phone.launch();
    await phone.open(address);
    await reach(phone);
    await expect(phone).toShow(shows);
    if (reads) await expect.poll(() => phone.readNext()).toBe(reads);
  });
}

test('a refused press scrolls to what is missing', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/sample?of=contact-agent');
  await phone.press('Send enquiry');

  await expect.poll(async () => (await phone.find('Full name required')).top).toBeGreaterThan(0);
});

test('a crash is reported', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/crash');
  await expect(phone).toHaveFailedWith(/This screen fails on purpose/);

  await phone.press('Report a bug');
  await phone.type('bug-report-feedback-input', 'It happens each time I open it.');
  await phone.press('Submit');
  await expect(phone).toShow('Thank you for your feedback');
});
