export { FollowUpNoMipScreen, FollowUpYesMipScreen } from '@/screens/leads/broker';
export { LeadFormConfirmationScreen } from '@/screens/leads/confirmation';
export { ContactAgentScreen } from '@/screens/leads/contact-agent';
export { FollowUpFormScreen } from '@/screens/leads/follow-up';
export { NuskSBQuestionControllerScreen } from '@/screens/leads/serious-buyer';
export { FollowUpSimilarListingsScreen } from '@/screens/leads/similar-listings';
