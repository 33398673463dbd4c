import {
  bold,
  bullets,
  embedded,
  heading,
  link,
  node,
  paragraph,
  quote,
  rule,
  SAMPLE_NOTE,
  steps,
  table,
  underline,
  type Page,
} from './nodes';

export const TERMS_OF_USE: Page = {
  slug: 'terms',
  title: 'Terms of use',
  description: 'What you can expect of Quarvo, and what we ask of you.',
  body: node('document', [
    heading(1, 'Using Quarvo'),
    SAMPLE_NOTE,
    paragraph(
      'These terms apply whenever you use our app or website. Please read them together with our ',
      link('Privacy notice', '/privacy/'),
      '.',
    ),

    heading(2, 'What we do'),
    paragraph(
      'We show homes that agents and developers have for sale or to rent. ',
      bold('We are not an estate agent'),
      ' and take no part in any sale or tenancy.',
    ),
    table(
      ['What you see', 'Where it comes from'],
      ['Listings and photos', 'The agent or developer'],
      ['Sold prices', 'Public records'],
      ['Estimates', 'Our own calculations'],
    ),
    heading(3, 'Estimates'),
    quote('An estimate is a starting point for a conversation, not a valuation.'),
    paragraph('Always take professional advice ', underline('before'), ' you buy, sell, let or borrow.'),

    heading(2, 'What we ask of you'),
    bullets(
      'Keep your password to yourself.',
      'Contact agents only about homes that really interest you.',
      'Do not copy listings or photos for commercial use.',
    ),

    heading(2, 'If something is wrong'),
    steps(
      'Report the listing from its page, or write to us.',
      'We ask the agent to check it.',
      'If it is not put right, we take it down.',
    ),
    paragraph('You can reach us at ', link('help@example.com', 'mailto:help@example.com'), '.'),

    heading(2, 'Ending this agreement'),
    paragraph(
      'You can delete your account whenever you like. We may close an account that breaks these terms, and will tell you why.',
    ),

    rule,
    embedded('Asset', 'earlierTerms', 'Earlier versions are available on request.'),
  ]),
};
