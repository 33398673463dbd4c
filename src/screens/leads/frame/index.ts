export { Banner } from './banner';
export { Block, FollowUpFrame } from './follow-up-frame';
export { SeriousBuyerHeading } from './serious-buyer-heading';
export { Terms } from './terms';
export { useConfirmExit } from './use-confirm-exit';
export { useReturnToListing } from './use-return-to-listing';
export { useSuccessToast } from './use-success-toast';
