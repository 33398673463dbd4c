import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { trackEvent } from '@/services/analytics';

import { NuskBanner } from '.';

jest.mock('@/services/analytics/track-event', () => ({ trackEvent: jest.fn() }));

test('the banner follows a remote record with gaps, and reports once for each home', () => {
  const record = {
    button_text: 'Ask Nusk',
    button_link: 'https://nusk.example/?utm_campaign=',
    bank_of_england_url: 'https://rates.example/',
  };
  jest.spyOn(remoteConfigClient, 'getString').mockReturnValue(JSON.stringify(record));
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

  render(<NuskBanner uprn="1" />);
  screen.rerender(<NuskBanner uprn="1" />);
  screen.rerender(<NuskBanner uprn="2" />);
  fireEvent.press(screen.getByRole('button', { name: 'Ask Nusk' }));
  fireEvent.press(screen.getByText('Bank of England'));

  expect(screen.queryByText(/undefined/)).toBeNull();
  expect(openURL.mock.calls).toEqual([
    ['https://nusk.example/?utm_campaign=my_home_equity_results_banner-app'],
    ['https://rates.example/'],
  ]);
  expect(
    jest.mocked(trackEvent).mock.calls.map(([event]) => [event.eventName, 'uprn' in event && event.uprn]),
  ).toEqual([
    ['Module Shown', '1'],
    ['Module Shown', '2'],
    ['Nusk Outbound Click', '2'],
  ]);
});
