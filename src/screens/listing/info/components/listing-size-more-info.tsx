import { Explanation } from './explanation';

const SECTIONS = [
  {
    heading: 'How is this calculated?',
    paragraphs: [
      'We reference listing information and supporting materials (including descriptions and floor plans) to calculate an approximate size.',
    ],
  },
  {
    heading: 'How accurate is it?',
    paragraphs: [
      "While we cannot guarantee complete accuracy, we expect this figure to be close to the property's true size. Ensure you confirm the measurements with the agent before making any decisions based on this figure.",
    ],
  },
];

export function ListingSizeMoreInfo() {
  return <Explanation testID="info-screen-size-info" sections={SECTIONS} />;
}
