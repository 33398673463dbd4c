export { Link, StandaloneLink } from './link';
export { openLink } from './open-link';
