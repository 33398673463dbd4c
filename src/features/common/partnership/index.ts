export { openPartnerPage } from './open-partner-page';
export { PartnershipWidgetContainer } from './partnership-widget-container';
