import { MY_HOME_PROPERTY_QUERY } from '@/graphql';
import { navigate, SCREEN } from '@/navigation';
import { client } from '@/services/network';

import type { Samples } from './types';

const uprn = '105';

async function loadHome() {
  const { data } = await client.query({ query: MY_HOME_PROPERTY_QUERY, variables: { uprn } });
  return data?.property;
}

export const valuationSamples: Samples = {
  'estimate-preference': async () =>
    navigate(SCREEN.ESTIMATE_PREFERENCE, { uprn, saleEstimate: (await loadHome())?.saleEstimate }),
  'edit-attributes': async () => {
    const attributes = (await loadHome())?.attributes;
    navigate(SCREEN.EDIT_ATTRIBUTES_SCREEN, {
      uprn,
      initialAttributes: attributes?.userSubmitted ?? attributes ?? {},
    });
  },
};
