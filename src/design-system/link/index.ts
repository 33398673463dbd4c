export { Link } from './link';
export { openLink } from './open-link';
