export { PropertyConsentPreferencesScreen } from './property-consent-preferences-screen';
