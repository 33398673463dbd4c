import { IMAGE_CDN_URL } from '@/config';
import type { ListingDownloadsRouteParams } from '@/navigation';
import { compact } from '@/utils/list';

type ListingDownloadLink = {
  type: 'link' | 'image';
  label: string;
  url: string;
  icon: 'document' | 'gallery';
};

const DEFAULT_LABEL = 'Document';
const EPC_LABEL = 'Energy Performance Certificate';

const MEDIA_LABELS: ReadonlyMap<unknown, string> = new Map([
  ['brochure', 'Brochure'],
  ['hip', 'Home report'],
  ['map', 'Map'],
  ['site_plan', 'Site plan'],
]);

const getLabel = (caption: string | null, type: string | null) =>
  caption || (MEDIA_LABELS.get(type) ?? DEFAULT_LABEL);

const link = (label: string, url: string | null): ListingDownloadLink[] =>
  url ? [{ type: 'link', label, url, icon: 'document' }] : [];

export const getAdditionalLinks = (links: ListingDownloadsRouteParams['additionalLinks']) =>
  compact(links).flatMap((member) =>
    member.__typename === 'Media'
      ? link(getLabel(member.caption, member.type), member.original)
      : link(member.label || DEFAULT_LABEL, member.href),
  );

/** Pictures win over PDF files. */
export function getEPC(epc: ListingDownloadsRouteParams['epc']): ListingDownloadLink[] {
  if (!epc?.image?.length) return compact(epc?.pdf).flatMap(({ original }) => link(EPC_LABEL, original));

  return epc.image.flatMap(({ filename }) =>
    filename
      ? [{ type: 'image', label: EPC_LABEL, url: `${IMAGE_CDN_URL}/u/480/360/${filename}`, icon: 'gallery' }]
      : [],
  );
}
