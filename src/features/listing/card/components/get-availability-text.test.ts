import { getAvailabilityText } from './get-availability-text';

beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 3, 12) }));

test.each(['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'])(
  'a date in %s is read',
  (month) => {
    expect(getAvailabilityText({ formattedDate: `2nd ${month} 2028` })).toBe(
      `Available from 2nd ${month} 2028`,
    );
  },
);

test.each([
  [{ formattedDate: '1st Aug 2027' }, 'Available from 1st Aug 2027'],
  [{ formattedDate: '23rd Aug 2027' }, 'Available from 23rd Aug 2027'],
  [{ formattedDate: '04 Mar 2027' }, 'Available from 4th Mar 2027'],
  [{ formattedDate: '3rd Mar 2027' }, 'Available immediately'],
  [{ formattedDate: '31st Apr 2027' }, 'Available immediately'],
  [{ formattedDate: 'soon' }, 'Available immediately'],
  [{ isoDate: '2027-03-03T13:00:00', formattedDate: '1st Aug 2027' }, 'Available from 3rd Mar 2027'],
  [{ isoDate: 'soon' }, 'Available immediately'],
  [{ formattedDate: '' }, undefined],
])('%j reads %j', (date, text) => {
  expect(getAvailabilityText(date)).toBe(text);
});
