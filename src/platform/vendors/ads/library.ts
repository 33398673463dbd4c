import type * as Library from 'react-native-google-mobile-ads';

let library: typeof Library | undefined;

/** Starts the SDK when the first ad is wanted. Requests need not wait for that. */
export function getLibrary(): typeof Library {
  if (!library) {
    library = require('react-native-google-mobile-ads') as typeof Library;
    // An SDK that could not start fails its requests, and those are reported.
    library
      .MobileAds()
      .initialize()
      .catch(() => undefined);
  }
  return library;
}
