// Expo installs URL and URLSearchParams, and random values come from platform/system/crypto: Android lacks nothing.
export {};
