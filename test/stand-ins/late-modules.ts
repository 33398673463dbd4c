// For components that are drawn without the app around them. As on Android, the code is simply there.
require('@/utils/late-modules').provideLateModules({
  getModules: () => require('@/app/late-code/late-components'),
  load: async () => {},
});
