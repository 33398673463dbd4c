// Firebase: an app with a push token and no remote settings.
// Left out: values that its server would send, and pushes that come while the app runs.
module.exports = ({ launch }) => {
  const constants = {
    values: {},
    lastFetchTime: 1,
    lastFetchStatus: 'success',
    fetchTimeout: 60,
    minimumFetchInterval: 0,
  };
  const application = {
    appConfig: {
      name: '[DEFAULT]',
      automaticDataCollectionEnabled: true,
      automaticResourceManagement: false,
    },
    options: {
      appId: '1:1:android:1',
      apiKey: 'A'.repeat(39),
      projectId: 'quarvo',
      messagingSenderId: '1',
      storageBucket: '',
      databaseURL: '',
    },
  };
  return {
    modules: {
      NativeRNFBTurboApp: {
        getConstants: () => ({ NATIVE_FIREBASE_APPS: [application], FIREBASE_RAW_JSON: '{}' }),
      },
      NativeRNFBTurboConfig: {
        setConfigSettings: async () => ({ result: null, constants }),
        setDefaults: async () => ({ result: null, constants }),
        fetchAndActivate: async () => ({ result: true, constants }),
      },
      NativeRNFBTurboMessaging: {
        getConstants: () => ({
          isAutoInitEnabled: true,
          isRegisteredForRemoteNotifications: true,
          isDeliveryMetricsExportToBigQueryEnabled: false,
          isNotificationDelegationEnabled: false,
        }),
        getToken: async () => 'push-token',
        getInitialNotification: async () => (launch.push ? { messageId: '1', data: launch.push } : null),
      },
      NativeRNFBTurboAnalytics: { getAppInstanceId: async () => 'instance', getSessionId: async () => 1 },
    },
  };
};
