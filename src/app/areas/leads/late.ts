import { FollowUpNoMipScreen, FollowUpYesMipScreen } from '@/screens/leads/broker';
import { LeadFormConfirmationScreen } from '@/screens/leads/confirmation';
import { ContactAgentScreen } from '@/screens/leads/contact-agent';
import { FollowUpFormScreen } from '@/screens/leads/follow-up';
import { NuskSBQuestionControllerScreen } from '@/screens/leads/serious-buyer';
import { FollowUpSimilarListingsScreen } from '@/screens/leads/similar-listings';

export const LEADS_LATE = {
  ContactAgentScreen: () => ContactAgentScreen,
  LeadFormConfirmationScreen: () => LeadFormConfirmationScreen,
  FollowUpFormScreen: () => FollowUpFormScreen,
  NuskSBQuestionControllerScreen: () => NuskSBQuestionControllerScreen,
  FollowUpSimilarListingsScreen: () => FollowUpSimilarListingsScreen,
  FollowUpYesMipScreen: () => FollowUpYesMipScreen,
  FollowUpNoMipScreen: () => FollowUpNoMipScreen,
};
