import { IMAGE_CDN_URL } from '@/config';
import type { ListingDownloadsRouteParams } from '@/navigation';
import { compact } from '@/utils/list';

export type ListingDownloadLink = {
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

function toDocument(label: string, url: string | null): ListingDownloadLink | undefined {
  return url ? { type: 'link', label, url, icon: 'document' } : undefined;
}

function toEPCPicture(filename: string | null): ListingDownloadLink | undefined {
  if (!filename) return undefined;
  const url = `${IMAGE_CDN_URL}/u/480/360/${filename}`;
  return { type: 'image', label: EPC_LABEL, url, icon: 'gallery' };
}

export function getAdditionalLinks(
  links: ListingDownloadsRouteParams['additionalLinks'],
): ListingDownloadLink[] {
  const documents = compact(links).map((member) =>
    member.__typename === 'Media'
      ? toDocument(getLabel(member.caption, member.type), member.original)
      : toDocument(member.label || DEFAULT_LABEL, member.href),
  );
  return compact(documents);
}

/** Pictures win over PDF files. */
export function getEPC(epc: ListingDownloadsRouteParams['epc']): ListingDownloadLink[] {
  const pictures = epc?.image ?? [];
  if (pictures.length > 0) return compact(pictures.map(({ filename }) => toEPCPicture(filename)));

  const files = compact(epc?.pdf);
  return compact(files.map(({ original }) => toDocument(EPC_LABEL, original)));
}
