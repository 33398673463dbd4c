import type { ContentfulClient, Entry } from './create-contentful-client';
import { parseContentfulErrors } from './parse-contentful-errors';
import type { RichTextNode } from './render-rich-text';

type SeoFields = { pageTitle?: string; metaDescription?: string; index?: boolean; follow?: boolean };

/** The service leaves out every field that an editor has not filled in. */
type PageFields = { title?: string; body?: RichTextNode; seoInformation?: Entry<SeoFields> };

export type CorporatePage = {
  id: string;
  contentTypeId: 'corporatePage';
  slug: string;
  title?: string;
  body?: RichTextNode;
  seoInformation: ReturnType<typeof transformSeoInformationEntry>;
};

function transformSeoInformationEntry({ sys, fields }: Entry<SeoFields>) {
  const { pageTitle, metaDescription, index, follow } = fields;
  return {
    id: sys.id,
    contentTypeId: 'seoInformation',
    pageTitle,
    metaDescription,
    index,
    follow,
    openGraphImageSrc: null,
  };
}

export async function fetchCorporatePage(
  client: ContentfulClient,
  slug: string,
): Promise<{ data: CorporatePage } | { errors: string[] } | { notFound: true }> {
  const response = await client.getEntries<PageFields>({
    limit: '1',
    include: '4',
    content_type: 'corporatePage',
    'fields.slug': slug,
    select: 'sys,fields.title,fields.slug,fields.body,fields.seoInformation',
  });

  const errors = parseContentfulErrors(response.errors);
  if (errors.length > 0) return { errors };

  const [entry] = response.items;
  if (!entry) return { notFound: true };

  const { title, body, seoInformation } = entry.fields;
  if (!seoInformation) return { errors: ['Invalid corporate page'] };

  return {
    data: {
      id: entry.sys.id,
      contentTypeId: 'corporatePage',
      slug,
      title,
      body,
      seoInformation: transformSeoInformationEntry(seoInformation),
    },
  };
}
