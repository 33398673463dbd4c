export { NavLink } from './nav-link';
