export const LEADS_LATE = {
  ContactAgentScreen: () =>
    (require('@/screens/leads/contact-agent') as typeof import('@/screens/leads/contact-agent'))
      .ContactAgentScreen,
  LeadFormConfirmationScreen: () =>
    (require('@/screens/leads/confirmation') as typeof import('@/screens/leads/confirmation'))
      .LeadFormConfirmationScreen,
  FollowUpFormScreen: () =>
    (require('@/screens/leads/follow-up') as typeof import('@/screens/leads/follow-up')).FollowUpFormScreen,
  NuskSBQuestionControllerScreen: () =>
    (require('@/screens/leads/serious-buyer') as typeof import('@/screens/leads/serious-buyer'))
      .NuskSBQuestionControllerScreen,
  FollowUpSimilarListingsScreen: () =>
    (require('@/screens/leads/similar-listings') as typeof import('@/screens/leads/similar-listings'))
      .FollowUpSimilarListingsScreen,
  FollowUpYesMipScreen: () =>
    (require('@/screens/leads/broker') as typeof import('@/screens/leads/broker')).FollowUpYesMipScreen,
  FollowUpNoMipScreen: () =>
    (require('@/screens/leads/broker') as typeof import('@/screens/leads/broker')).FollowUpNoMipScreen,
};
