/** The tab's twin on the web site, under whose path both are counted. */
export const MY_HOME_MORTGAGES_URL = '/myaccount/my-home/mortgages/';

export const toModuleShown = (eventCategory: string) => ({
  eventName: 'Module Shown' as const,
  eventCategory,
  eventAction: 'module_shown',
  eventLabel: MY_HOME_MORTGAGES_URL,
});
