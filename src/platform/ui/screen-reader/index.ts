export { announceOnceSettled } from './announce-once-settled';
export { leadReaderIntoSheet, leadReaderTo } from './lead-reader-to';
export { useAccessibility } from './use-accessibility';
export { useModalFocus } from './use-modal-focus';
