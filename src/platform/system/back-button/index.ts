export { addBackHandler } from './add-back-handler';
export { interceptHistory } from './browser-history';
export { useBack } from './use-back';
export { useBackBeforeExit } from './use-back-before-exit';
