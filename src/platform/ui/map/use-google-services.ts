import type * as Library from '@react-native-google-signin/google-signin';
import { useEffect, useState } from 'react';

/** Whether the phone has Google's services. It counts as having them until Android says no. */
export function useGoogleServices(): boolean {
  const [areMissing, setAreMissing] = useState(false);

  useEffect(() => {
    const {
      GoogleSignin,
      statusCodes,
    }: typeof Library = require('@react-native-google-signin/google-signin');
    GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }).catch(({ code }) => {
      if (code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) setAreMissing(true);
    });
  }, []);

  return !areMissing;
}
