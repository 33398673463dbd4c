import { heading, link, node, paragraph, SAMPLE_NOTE, table, type Page } from './nodes';

export const COOKIE_POLICY: Page = {
  slug: 'cookie-policy',
  title: 'Cookie policy',
  description: 'The cookies and similar technologies that Quarvo uses.',
  body: node('document', [
    heading(1, 'Cookie policy'),
    SAMPLE_NOTE,
    paragraph(
      'Cookies and similar technologies are small pieces of information kept on your device. We use three kinds, and two of them only if you agree.',
    ),
    table(
      ['Kind', 'What it does', 'Your choice'],
      ['Necessary', 'Keeps you signed in, remembers these choices and counts visits.', 'Always on'],
      ['Personalised experience', 'Learns how you use Quarvo, to suit it to you.', 'Off until you agree'],
      ['Tailored advertising', 'Makes the adverts you see more relevant.', 'Off until you agree'],
    ),
    heading(2, 'Changing your mind'),
    paragraph(
      'You can change your choices at any time in the app’s Privacy settings. Our ',
      link('Privacy notice', '/privacy/'),
      ' explains your other rights.',
    ),
  ]),
};
