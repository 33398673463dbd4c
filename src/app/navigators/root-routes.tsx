import type { NativeStackNavigationOptions as Options } from '@react-navigation/native-stack';

import {
  cardOptions,
  modalOptions,
  modalWithoutHeaderOptions,
  verticalAnimation,
} from '@/design-system/header';
import { SCREEN, type RootStackParams } from '@/navigation';

import { late } from '../late-code';
import {
  LeadFormConfirmationScreenHeader,
  MyHomeLocalActivityMapScreenHeader,
  NewListingsHeader,
  PropertyAddressLookupHeader,
  PropertyEvHeader,
  PropertyPickerScreenHeader,
} from './route-headers';
import type { RouteTable } from './route-stack';

const back = (title?: string): Options => ({ title, headerBackVisible: true });
const transparent: Options = { headerTransparent: true };
const noHeader: Options = { headerShown: false };

export const ROOT_ROUTES: RouteTable<RootStackParams> = {
  [SCREEN.SPLASH]: { getComponent: () => require('../splash').SplashScreen, options: noHeader },
  [SCREEN.TABS]: {
    getComponent: () => require('./tab-navigator').TabNavigator,
    options: ({ route: { params } }) =>
      params && 'animationEnabled' in params && params.animationEnabled === false
        ? { ...noHeader, animation: 'none' }
        : noHeader,
  },
  [SCREEN.NETWORK_ISSUE_SCREEN]: {
    getComponent: () => require('@/screens/system/network-issue').NetworkIssueScreen,
  },
  [SCREEN.LOADING_OVERLAY]: {
    getComponent: () => require('@/screens/system/loading-overlay').LoadingOverlayScreen,
    options: { ...modalWithoutHeaderOptions, presentation: 'transparentModal', animation: 'fade' },
  },
  [SCREEN.WEB_VIEW]: { options: back() },

  // Listings
  [SCREEN.LISTING_DETAILS]: {
    getComponent: late('ListingDetailsScreen'),
    options: noHeader,
  },
  [SCREEN.LISTING_DETAILS_GALLERY]: {
    getComponent: late('ListingDetailsGalleryScreen'),
    options: back(),
  },
  [SCREEN.IMAGE_VIEWER]: {
    getComponent: late('ImageViewerScreen'),
    options: { ...modalOptions, ...noHeader },
  },
  [SCREEN.PROPERTY_MAP]: {
    getComponent: late('PropertyMapScreen'),
    options: back(),
  },
  [SCREEN.INFO]: {
    getComponent: late('InfoScreen'),
    options: cardOptions,
  },
  [SCREEN.PROPERTY_EV_CHARGING]: { options: { header: () => <PropertyEvHeader /> } },
  [SCREEN.LISTING_LANDMARKS]: { options: modalOptions },
  [SCREEN.LISTING_DOWNLOADS]: { options: modalOptions },
  [SCREEN.LISTING_FLOORPLANS]: { options: modalOptions },
  [SCREEN.LISTING_ADDITIONAL_INFO]: { options: modalOptions },
  [SCREEN.LISTING_REPORT]: { options: modalOptions },
  [SCREEN.BUYING_SCHEME]: { options: modalOptions },
  [SCREEN.NEW_LISTINGS]: { options: { header: () => <NewListingsHeader /> } },
  [SCREEN.HIDDEN_LISTINGS_SCREEN]: { options: back() },

  // Contacting an agent
  [SCREEN.CONTACT_AGENT]: { options: back('Email agent') },
  [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: { options: { header: () => <LeadFormConfirmationScreenHeader /> } },
  [SCREEN.FOLLOW_UP_FORM]: { options: transparent },
  [SCREEN.NUSK_SB_QUESTIONS]: { options: transparent },
  [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: { options: transparent },
  [SCREEN.FOLLOW_UP_YES_MIP]: { options: transparent },
  [SCREEN.FOLLOW_UP_NO_MIP]: { options: transparent },

  // Signing in
  [SCREEN.AUTHENTICATION]: { options: cardOptions },
  [SCREEN.PASSWORD_AUTH]: { options: cardOptions },
  [SCREEN.FORGOT_PASSWORD_SCREEN]: { options: back('Forgot your password') },
  [SCREEN.CHANGE_PASSWORD]: { options: { title: 'Reset your password' } },

  // Account and privacy
  [SCREEN.PRIVACY]: {
    getComponent: () => require('@/screens/privacy/privacy-info').PrivacyInfoScreen,
    options: { title: 'Your privacy' },
  },
  [SCREEN.PRIVACY_SETTINGS]: {
    getComponent: late('PrivacySettingsScreen'),
    options: back(),
  },
  [SCREEN.LEGAL_SCREEN]: {
    getComponent: late('LegalScreen'),
    options: back(),
  },
  [SCREEN.ACCOUNT_DELETION]: { options: back('Delete your account') },
  [SCREEN.APPEARANCE]: { options: back() },
  [SCREEN.CHANGE_PASSWORD_SCREEN]: { options: back('Change your password') },
  [SCREEN.CHANGE_EMAIL_SCREEN]: { options: back('Change your email') },
  [SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN]: {},
  [SCREEN.FEEDBACK]: {},
  [SCREEN.FEEDBACK_FORM]: {},
  [SCREEN.MARKETING_PREFERENCES]: { options: back('Your marketing preferences') },
  [SCREEN.MARKETING_PREFERENCES_SETTINGS]: { options: back('Your marketing preferences') },
  [SCREEN.MY_SITUATION]: { options: back('Your situation') },
  [SCREEN.NOTIFICATION_PREFERENCES]: { options: back() },
  [SCREEN.SAVED_SEARCH_NOTIFICATIONS]: { options: back() },
  [SCREEN.MY_HOME_NOTIFICATIONS]: { options: back() },
  [SCREEN.SEARCH_PREFERENCES]: { options: back('Your search preferences') },

  // My Home
  [SCREEN.MY_HOME_ONBOARDING]: {
    getComponent: () => require('@/screens/my-home/my-home-onboarding').MyHomeOnboardingScreen,
    options: back('Get started'),
  },
  [SCREEN.PROPERTY_ADDRESS_LOOKUP]: {
    options: { ...verticalAnimation(), header: () => <PropertyAddressLookupHeader /> },
  },
  [SCREEN.PROPERTY_PICKER]: {
    options: { ...verticalAnimation(), header: () => <PropertyPickerScreenHeader /> },
  },
  [SCREEN.PROPERTY_CONSENT_PREFERENCES]: { options: back() },
  [SCREEN.LOCAL_MARKET_STATS]: { options: back('Local market stats') },
  [SCREEN.MY_HOME_LISTING_CARD]: { options: transparent },
  [SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP]: {
    options: { ...transparent, header: () => <MyHomeLocalActivityMapScreenHeader /> },
  },
  [SCREEN.HOME_EQUITY]: { options: back('Home equity') },
  [SCREEN.EQUITY_CALCULATOR]: { options: modalOptions },
  [SCREEN.ESTIMATE_PREFERENCE]: { options: back() },
  [SCREEN.BUYER_DEMAND]: { options: back('Full report') },
  [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: { options: back() },
  [SCREEN.EDIT_ATTRIBUTES_SCREEN]: { options: { ...verticalAnimation(), title: 'Update property details' } },
  [SCREEN.VALUATION_PROPERTY_SELECT]: { options: verticalAnimation() },
  [SCREEN.BOOK_AN_AGENT_VALUATION_FORM]: { options: back('Book a free agent valuation') },

  // Mortgages
  [SCREEN.MORTGAGE_CALCULATOR]: {},
  [SCREEN.REPAYMENT_CALCULATOR]: { options: modalOptions },
  [SCREEN.REMORTGAGE_DATA_CAPTURE]: { options: back() },
  [SCREEN.MORTGAGE_SITUATION]: { options: { title: 'Mortgage situation' } },
  [SCREEN.MORTGAGE_REMINDERS]: { options: back('Mortgage reminders') },
  [SCREEN.DEAL_END_DATE]: { options: back('Add deal end date') },
  [SCREEN.NUSK_HANDOVER_SCREEN]: { options: back('Mortgage comparison') },
};
