export { canOpenExternally, openExternalLink, openInMatchingApp, openStorePage } from './open-external-link';
