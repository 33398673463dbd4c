export { MarketingPreferencesScreen } from './marketing-preferences-screen';
