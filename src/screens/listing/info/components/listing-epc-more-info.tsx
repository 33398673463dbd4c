import { Explanation } from './explanation';

const SECTIONS = [
  {
    heading: 'Where does this data come from?',
    paragraphs: [
      'We mostly rely on estate agents to provide this information, otherwise, EPC data is provided by the UK Government.',
    ],
  },
  {
    heading: 'How up-to-date is this data?',
    paragraphs: ['Government EPC data is usually updated 2-4 times a year.'],
  },
  {
    heading: 'What if this data is out of date?',
    paragraphs: ['Please contact the estate agent to update an EPC certification.'],
  },
];

export function ListingEPCMoreInfo() {
  return <Explanation testID="info-screen-epc-info" sections={SECTIONS} />;
}
