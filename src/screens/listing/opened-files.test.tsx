import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { unlockAsync } from 'expo-screen-orientation';
import { Linking } from 'react-native';

import { navigationRef, SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const toURL = (label: string) => `https://a.example/${label}`;
const toLink = (label: string) => ({
  __typename: 'AdditionalLink' as const,
  label,
  href: toURL(label),
});
const toFile = (name: string) => ({ __typename: 'Media' as const, original: toURL(name), caption: null });

const openDownloads = () =>
  renderScreen(SCREEN.LISTING_DOWNLOADS, { additionalLinks: ['Map', 'Lease'].map(toLink), epc: null });
const openFloorPlans = () =>
  renderScreen(SCREEN.LISTING_FLOORPLANS, {
    floorPlans: { __typename: 'FloorPlan', pdf: ['Ground', 'First'].map(toFile), image: null, links: null },
  });

test('beside a document, of two pictures of a certificate the pressed one opens, and the phone is asked to turn', async () => {
  // Not all phones do.
  jest.mocked(unlockAsync).mockRejectedValueOnce(new Error('Refused'));
  const image = ['now.png', 'possible.png'].map((filename) => ({
    ...toFile(filename),
    filename,
    type: null,
    url: null,
  }));
  const epc = { __typename: 'EnergyPerformanceCertificate' as const, image, pdf: null };
  const { route } = await renderScreen(SCREEN.LISTING_DOWNLOADS, { additionalLinks: [toLink('Map')], epc });
  fireEvent.press(screen.getAllByText('Energy Performance Certificate')[1]!);
  await waitFor(() =>
    expect(route()?.params).toMatchObject({ uris: [expect.stringMatching(/possible\.png$/)] }),
  );
  expect(unlockAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['Lease', openDownloads, toURL('Lease'), SCREEN.LISTING_DOWNLOADS],
  // Nobody needs the list of plans again.
  ['Floor plan 2', openFloorPlans, toURL('First'), SCREEN.TABS],
])('"%s" opens its own file, and not another of the list', async (name, open, url, below) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true).mockClear();
  await open();
  fireEvent.press(screen.getByText(name));
  await waitFor(() => expect(openURL.mock.calls).toEqual([[url]]));
  expect(navigationRef.getRootState()?.routes.at(-1)?.name).toBe(below);
});
