import { heading, italic, node, paragraph, table, type Page } from './nodes';

/** Where the partner's card on a listing leads. */
export const BROADBAND_PARTNER: Page = {
  slug: 'broadband',
  title: 'Brightwire broadband deals',
  description: 'Speeds and prices from a made-up broadband partner.',
  body: node('document', [
    heading(1, 'Brightwire broadband deals'),
    paragraph(italic('This page stands in for a partner’s web site. Brightwire and its deals are made up.')),
    table(
      ['Deal', 'Speed', 'A month'],
      ['Essential', '67 Mbps', '£24'],
      ['Fibre', '300 Mbps', '£32'],
      ['Gigabit', '900 Mbps', '£45'],
    ),
  ]),
};
