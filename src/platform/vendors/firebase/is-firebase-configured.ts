import Constants from 'expo-constants';

const servicesFile = Constants.expoConfig?.android?.googleServicesFile;

/** Firebase takes its keys from a file; a build that was given none holds a placeholder. */
export const IS_FIREBASE_CONFIGURED = servicesFile !== undefined && !servicesFile.includes('placeholder');
