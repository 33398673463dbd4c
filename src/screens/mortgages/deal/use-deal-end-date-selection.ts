/*
 * Holds the month and year being picked, together with the picker options and the month they add
 * up to.
 */
import { useState } from 'react';

import { getChosenMonth, getYearPickerData, monthPickerData, NO_SELECTION, type DateEntry } from './end-date';

export function useDealEndDateSelection() {
  // Passing the function itself makes React call it on the first render only, so the years stay
  // the same list afterwards.
  const [yearPickerData] = useState(getYearPickerData);
  const [selection, setSelection] = useState(NO_SELECTION);

  return {
    ...selection,
    data: { months: monthPickerData, years: yearPickerData },
    chosenMonth: getChosenMonth(selection),
    // Builds on the latest state, so a month and a year set in quick succession both survive.
    onMonthChange: ({ value }: DateEntry) => setSelection((before) => ({ ...before, month: value })),
    onYearChange: ({ value }: DateEntry) => setSelection((before) => ({ ...before, year: value })),
  };
}
