export { Chip, CHIP_TEST_IDS } from './chip';
