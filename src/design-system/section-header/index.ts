export { SECTION_HEADER_TEST_IDS, SectionHeader } from './section-header';
