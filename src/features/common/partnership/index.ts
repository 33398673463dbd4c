export { PartnershipWidgetContainer } from './partnership-widget-container';
