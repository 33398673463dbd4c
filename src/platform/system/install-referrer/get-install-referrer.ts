import { getInstallReferrerAsync } from 'expo-application';

/** The query string that the app store recorded for this installation; empty when there is none. */
export function getInstallReferrer(): Promise<string> {
  return getInstallReferrerAsync();
}
