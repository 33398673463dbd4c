export { FollowUpNoMipScreen } from './follow-up-no-mip-screen';
export { FollowUpYesMipScreen } from './follow-up-yes-mip-screen';
