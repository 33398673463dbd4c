export const MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY = {
  screen: 'myHomeLocalActivityMap',
  section: 'my_home',
  activity: 'my_home_local_activity_map',
} as const;
