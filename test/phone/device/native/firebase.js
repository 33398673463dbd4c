// Firebase: an app with a push token and no remote settings, which hands over the pushes that are tapped.
// Left out: values that its server would send, and pushes that come without a tap.
module.exports = (phone) => {
  const pushes = [];
  const toMessage = (push) => {
    if (!pushes.includes(push)) pushes.push(push);
    return { messageId: String(pushes.indexOf(push)), data: push };
  };
  /** What was tapped while the app ran is given as the launching push too, and before the activity's own. */
  let kept;
  const given = new Set();
  const onNewIntent = ({ push }) => {
    if (!push) return;
    kept = push;
    phone.emit('rnfb_messaging_notification_opened', toMessage(push));
  };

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
        getConstants: () => {
          // Its native side exists from here on.
          phone.intentListeners.add(onNewIntent);
          return {
            isAutoInitEnabled: true,
            isRegisteredForRemoteNotifications: true,
            isDeliveryMetricsExportToBigQueryEnabled: false,
            isNotificationDelegationEnabled: false,
          };
        },
        getToken: async () => 'push-token',
        async getInitialNotification() {
          const push = kept ?? phone.intent.push;
          if (!kept && (!push || given.has(push))) return null;
          if (!kept) given.add(push);
          kept = undefined;
          return toMessage(push);
        },
      },
      NativeRNFBTurboAnalytics: { getAppInstanceId: async () => 'instance', getSessionId: async () => 1 },
    },
  };
};
