export { getLaunchingLink, onIncomingLink } from './incoming-links';
