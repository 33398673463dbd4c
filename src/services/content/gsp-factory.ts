import { logger } from '@/utils/logger';

import { createContentfulClient } from './create-contentful-client';
import { fetchCorporatePage, type CorporatePage } from './fetch-corporate-page';

type PageProps = Pick<CorporatePage, 'slug' | 'title' | 'seoInformation' | 'body'>;

/** Loads an editorial page by its slug, afresh each time. Never rejects. */
export async function gspFactory(
  slug: string,
): Promise<{ props: PageProps } | { error: true } | { notFound: true }> {
  try {
    const result = await fetchCorporatePage(createContentfulClient(), slug);
    if ('notFound' in result) return result;
    if ('errors' in result) {
      logger.error(`Error querying corporate page: ${slug}`, { errors: result.errors });
      return { error: true };
    }

    const { title, seoInformation, body } = result.data;
    return { props: { slug, title, seoInformation, body } };
  } catch (error) {
    logger.captureException(error);
    return { error: true };
  }
}
