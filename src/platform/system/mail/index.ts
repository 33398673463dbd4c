export { openEmailClient } from './open-email-client';
