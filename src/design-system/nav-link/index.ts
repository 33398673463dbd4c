export { NavLink, type NavLinkProps } from './nav-link';
