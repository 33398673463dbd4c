import { NavLink } from '@/design-system/nav-link';
import type { SCREEN, ScreenProps } from '@/navigation';
import { openExternalLink } from '@/platform/system/external-link';

import { ListPage } from '../list-page';
import { useImageViewer } from '../use-image-viewer';
import { getAdditionalLinks, getEPC } from './download-links';

export function ListingDownloadsScreen({ route: { params } }: ScreenProps<typeof SCREEN.LISTING_DOWNLOADS>) {
  const openViewer = useImageViewer();
  const links = [...getAdditionalLinks(params.additionalLinks), ...getEPC(params.epc)];

  return (
    <ListPage>
      {links.map(({ type, label, url, icon }, index) => (
        <NavLink
          key={index}
          testID={`${label.toLowerCase().replaceAll(' ', '-')}-${index}`}
          label={label}
          icon={icon}
          onPress={() =>
            void (type === 'image' ? openViewer({ uris: [url] }) : openExternalLink({ type: 'url', url }))
          }
        />
      ))}
    </ListPage>
  );
}
