export { LeadFormConfirmationScreen } from './lead-form-confirmation-screen';
