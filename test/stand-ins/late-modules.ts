// For components that are drawn without the app around them. As on Android, the code is simply there.
require('@/utils/late-modules').provideLateModules({
  getTable: () => require('@/app/late-code/late-components').LATE_COMPONENTS,
  load: async () => {},
});
