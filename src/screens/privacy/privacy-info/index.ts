export { PRIVACY_INFO_SCREEN_TEST_ID, PrivacyInfoScreen } from './privacy-info-screen';
