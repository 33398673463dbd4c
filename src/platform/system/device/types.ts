type AppInfo = {
  model: string;
  buildNumber: string;
  version: string;
  bundleId: string;
  appName: string;
};

export type Device = {
  appInfo: AppInfo;
  isAndroid: boolean;
  isTablet: boolean;
  getUniqueId: () => Promise<string>;
  /** The user agent of the system's web view. */
  getSystemUserAgent: () => Promise<string>;
};
