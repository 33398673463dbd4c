export { useAccessibility } from './use-accessibility';
export { useModalFocus } from './use-modal-focus';
