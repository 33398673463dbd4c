/*
 * Lists the pages for writing to an agent and for the questions that follow, all in the root
 * stack. Each is marked `IN_MEMORY`, so its parameters come from the screen that opens it and not
 * from an address.
 */
import { SCREEN } from '@/navigation';

import { late } from '../../late-code';
import { IN_MEMORY, NO_HEADER, withBack, type Area } from '../area';

/**
 * `satisfies Area` checks each row against its route: where parameters are required, a row without
 * `address` does not compile.
 */
export const LEADS_AREA = {
  root: {
    [SCREEN.CONTACT_AGENT]: {
      screen: late('ContactAgentScreen'),
      options: withBack('Email agent'),
      address: IN_MEMORY,
    },
    [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: {
      screen: late('LeadFormConfirmationScreen'),
      options: NO_HEADER,
      address: IN_MEMORY,
    },
    [SCREEN.FOLLOW_UP_FORM]: { screen: late('FollowUpFormScreen'), options: NO_HEADER, address: IN_MEMORY },
    [SCREEN.NUSK_SB_QUESTIONS]: {
      screen: late('NuskSBQuestionControllerScreen'),
      options: NO_HEADER,
      address: IN_MEMORY,
    },
    [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: {
      screen: late('FollowUpSimilarListingsScreen'),
      options: NO_HEADER,
      address: IN_MEMORY,
    },
    [SCREEN.FOLLOW_UP_YES_MIP]: {
      screen: late('FollowUpYesMipScreen'),
      options: NO_HEADER,
      address: IN_MEMORY,
    },
    [SCREEN.FOLLOW_UP_NO_MIP]: {
      screen: late('FollowUpNoMipScreen'),
      options: NO_HEADER,
      address: IN_MEMORY,
    },
  },
} satisfies Area;
