// Expo installs URL and URLSearchParams, and random values come from platform/crypto: Android lacks nothing.
export {};
