export { Banner, BANNER_TEST_IDS } from './banner';
