/*
 * Shows the month and year pickers side by side. It keeps no state: the values come from the date
 * selection hook in the parent, and choices go back through its handlers.
 */
import { Column, Row } from '@/design-system/layout';
import { Picker } from '@/design-system/picker';

import type { useDealEndDateSelection } from '../../deal/use-deal-end-date-selection';
import { REMORTGAGE_DATA_SCREEN_TEST_IDS as TEST_IDS } from '../constants';

const CALENDAR_TEST_ID = { calendar: 'calendar', android: 'android' } as const;

/**
 * The props are the hook's whole result, so the parent can spread it. A change to what the hook
 * returns reaches this component through the type.
 */
export function Calendar({
  data,
  month,
  year,
  onMonthChange,
  onYearChange,
}: ReturnType<typeof useDealEndDateSelection>) {
  // Equal `flex` gives both pickers half of the row, however long their labels are.
  return (
    <Column testID={CALENDAR_TEST_ID.calendar}>
      <Row testID={CALENDAR_TEST_ID.android} gap="S300">
        <Column flex={1}>
          <Picker
            testID={TEST_IDS.pickerOne}
            accessibilityLabel="Month"
            pickerData={data.months}
            value={month}
            onValueSelected={onMonthChange}
          />
        </Column>
        <Column flex={1}>
          <Picker
            testID={TEST_IDS.pickerTwo}
            accessibilityLabel="Year"
            pickerData={data.years}
            value={year}
            onValueSelected={onYearChange}
          />
        </Column>
      </Row>
    </Column>
  );
}
