import { Explanation } from './explanation';

const SECTIONS = [
  {
    heading: "Why it's missing",
    paragraphs: [
      "Listings that display 'Price coming soon' or 'non quoting' are often unique, exclusive, or in high demand. The seller may also still be determining the value or they may wish to keep it private.",
    ],
  },
  {
    heading: "Why it's important",
    paragraphs: [
      'To get a mortgage, you will need to agree on a sale price. This is negotiable between the buyer and seller.',
      'Knowing the sale price will also help you understand how much stamp duty you will need to pay. You should also know upfront if there are any extra costs such as maintenance, ground rent and service charges. These costs may increase in the future.',
      'Contact the agent for more details',
    ],
  },
];

export function PropertyPriceInfo() {
  return <Explanation testID="info-screen-listing-price-info" sections={SECTIONS} />;
}
