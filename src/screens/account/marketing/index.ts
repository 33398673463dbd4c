export { MarketingPreferencesSettingsScreen } from './marketing-preferences-settings-screen';
