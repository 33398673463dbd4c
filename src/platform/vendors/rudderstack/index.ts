export { rudderStackClient } from './rudderstack-client';
