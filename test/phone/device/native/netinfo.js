// NetInfo: a phone on a wifi, and whether Android finds the internet behind it. Left out: losing either on the way.
module.exports = (phone) => {
  const state = {
    type: 'wifi',
    isConnected: true,
    isInternetReachable: phone.hasInternet,
    isWifiEnabled: true,
    details: { isConnectionExpensive: false },
  };
  phone.reportNetwork = () => phone.emit('netInfo.networkStatusDidChange', state);
  return {
    modules: {
      RNCNetInfo: {
        getCurrentState: async () => state,
        addListener: () => phone.later(phone.reportNetwork, 5),
      },
    },
  };
};
