import { SCREEN } from '@/navigation';

import { IN_MEMORY, TRANSPARENT_HEADER, withBack, type Area } from '../area';

export const LEADS_AREA = {
  root: {
    [SCREEN.CONTACT_AGENT]: { options: withBack('Email agent'), address: IN_MEMORY },
    [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
    [SCREEN.FOLLOW_UP_FORM]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
    [SCREEN.NUSK_SB_QUESTIONS]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
    [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
    [SCREEN.FOLLOW_UP_YES_MIP]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
    [SCREEN.FOLLOW_UP_NO_MIP]: { options: TRANSPARENT_HEADER, address: IN_MEMORY },
  },
} satisfies Area;
