/**
 * Fixed names by which the remortgage question is found and measured: test IDs for its elements,
 * the taxonomy sent with its page view, and an event category.
 */
export const REMORTGAGE_DATA_SCREEN_TEST_IDS = {
  screen: 'remortgage-data-screen',
  icon: 'remortgage-data-screen-icon',
  toggle: 'remortgage-data-screen-toggle',
  address: 'remortgage-data-screen-address',
  pickerOne: 'remortgage-data-screen-picker-one',
  pickerTwo: 'remortgage-data-screen-picker-two',
  skeleton: 'remortgage-data-screen-skeleton',
} as const;

export const SCREEN_TAXONOMY = {
  screen: 'remortgageDataCapture',
  section: 'my_home',
  activity: 'remortgage_data_capture',
};

export const EVENT_CATEGORY = 'my_home_returning_remortgage_question';
