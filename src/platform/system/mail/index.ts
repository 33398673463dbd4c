export { NoMailAppError, openEmailClient } from './open-email-client';
