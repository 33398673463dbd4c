export { RisingCover } from './rising-cover';
