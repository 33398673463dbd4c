import { NavLink } from '@/design-system/nav-link';
import type { SCREEN, ScreenProps } from '@/navigation';
import { openExternalLink } from '@/platform/system/external-link';

import { ListPage } from '../list-page';
import { useImageViewer } from '../use-image-viewer';
import { getAdditionalLinks, getEPC, type ListingDownloadLink } from './download-links';

export function ListingDownloadsScreen({ route: { params } }: ScreenProps<typeof SCREEN.LISTING_DOWNLOADS>) {
  const openViewer = useImageViewer();
  const links = [...getAdditionalLinks(params.additionalLinks), ...getEPC(params.epc)];

  function open({ type, url }: ListingDownloadLink) {
    if (type === 'image') void openViewer({ uris: [url] });
    else void openExternalLink({ type: 'url', url });
  }

  return (
    <ListPage>
      {links.map((link, index) => (
        <NavLink
          key={index}
          testID={`${link.label.toLowerCase().replaceAll(' ', '-')}-${index}`}
          label={link.label}
          icon={link.icon}
          onPress={() => open(link)}
        />
      ))}
    </ListPage>
  );
}
