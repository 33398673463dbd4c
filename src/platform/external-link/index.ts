export { openExternalLink, openStorePage, type ExternalLink } from './open-external-link';
