import { toContactAgentParams } from '@/features/listing/lead-buttons';
import { navigate, SCREEN } from '@/navigation';

import { loadListing } from './load-listing';
import type { Samples } from './types';

const ZAVOV = { provider: 'zavov', groupId: 8 } as const;

const loadLead = async () => toContactAgentParams(await loadListing());

export const leadsSamples: Samples = {
  'contact-agent': async () => navigate(SCREEN.CONTACT_AGENT, await loadLead()),
  'lead-confirmation': async () => navigate(SCREEN.LEAD_FORM_CONFIRMATION_SCREEN, await loadLead()),
  'follow-up': async () => navigate(SCREEN.FOLLOW_UP_FORM, await loadLead()),
  'serious-buyer': async () => navigate(SCREEN.NUSK_SB_QUESTIONS, await loadLead()),
  'similar-listings': async () => navigate(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS, await loadLead()),
  'nusk-no-mip': async () => navigate(SCREEN.FOLLOW_UP_NO_MIP, await loadLead()),
  'nusk-yes-mip': async () => navigate(SCREEN.FOLLOW_UP_YES_MIP, await loadLead()),
  'zavov-no-mip': async () => navigate(SCREEN.FOLLOW_UP_NO_MIP, { ...(await loadLead()), ...ZAVOV }),
  'zavov-yes-mip': async () => navigate(SCREEN.FOLLOW_UP_YES_MIP, { ...(await loadLead()), ...ZAVOV }),
};
