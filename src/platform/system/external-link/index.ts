export { canOpenExternally, openExternalLink, openStorePage, type ExternalLink } from './open-external-link';
