export { leaveConsent } from './leave-consent';
export { PolicyLink } from './policy-link';
export { saveConsent } from './save-consent';
