import {
  bold,
  bullets,
  code,
  embedded,
  heading,
  italic,
  item,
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

export const PRIVACY_NOTICE: Page = {
  slug: 'privacy',
  title: 'Privacy notice',
  description: 'What Quarvo knows about you, why, and what you can do about it.',
  body: node('document', [
    heading(1, 'How we look after your information'),
    SAMPLE_NOTE,
    paragraph(
      'Looking for a home says a lot about you: where you want to live, what you can afford, who is moving with you. This notice explains what we collect, why we need it and the choices you have.',
    ),
    quote('We collect what we need to help you move, and we tell you before we pass any of it on.'),

    heading(2, 'What we collect'),
    bullets(
      item(
        paragraph(bold('Your account.'), ' Your name, email address and, if you give it, your phone number.'),
      ),
      item(
        paragraph(bold('Your activity.'), ' What you do in the app, such as:'),
        bullets('the places and prices you search for', 'the homes you save, hide or track'),
      ),
      item(
        paragraph(
          bold('Your device.'),
          ' Its model, its system version and a random identifier, which our records call ',
          code('anonymous_id'),
          '.',
        ),
      ),
    ),
    paragraph('We use your location ', underline('only when you ask'), ' to search near you.'),

    heading(2, 'Why we use it'),
    table(
      [paragraph(bold('What'), ' we do'), 'What we use', 'How long we keep it'],
      ['Run your account', 'Name and email address', 'Until you delete the account'],
      ['Send your alerts', 'Saved searches and tracked homes', 'Until you switch them off'],
      ['Pass on your enquiries', 'Contact details and your message', 'Two years'],
      ['Improve the app', 'Activity and crash reports', '14 months'],
    ),

    heading(2, 'Who we share it with'),
    heading(3, 'Agents and developers'),
    paragraph(
      'When you ask about a home, we send your message and contact details to whoever lists it. From then on their own privacy notice applies.',
    ),
    heading(3, 'Advertisers'),
    paragraph(
      'Adverts are tailored to you only if you have agreed to it. Our ',
      link('Cookie policy', '/privacy/cookie-policy/'),
      ' describes each choice.',
    ),

    heading(2, 'Your rights'),
    heading(4, 'Seeing, correcting or deleting ', italic('your'), ' information'),
    steps(
      'Write to us from the email address of your account.',
      'Tell us what you would like to see, correct or delete.',
      'We answer within one month, free of charge.',
    ),
    heading(5, 'Changing your mind'),
    paragraph('You can withdraw your consent at any time in Privacy settings.'),
    heading(6, 'Making a complaint'),
    paragraph(
      'Please talk to us first, at ',
      link('privacy@example.com', 'mailto:privacy@example.com'),
      '. You may also complain to the data protection regulator.',
    ),

    rule,
    embedded('Entry', 'companyDetails', 'Quarvo Demo Ltd, 1 Example Street, London'),
  ]),
};
