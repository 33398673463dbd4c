export { PrivacyInfoScreen } from './privacy-info-screen';
