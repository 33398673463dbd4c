export {
  canOpenExternally,
  openExternalLink,
  openInMatchingApp,
  openStorePage,
  type ExternalLink,
} from './open-external-link';
