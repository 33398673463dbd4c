/** The Android emulator's name for the computer it runs on. A real phone needs `EXPO_PUBLIC_API_ORIGIN`. */
export const DEMO_ORIGIN: string = 'http://10.0.2.2:8080';

/** What stands before the path of a request to the demo server. */
export const DEMO_REQUEST_ORIGIN: string = DEMO_ORIGIN;
