export { BackButton } from './back-button';
export { Header, HEADER_ROW_HEIGHT } from './header';
export { cardOptions, modalOptions, screenOptions, verticalAnimation } from './screen-options';
export { useHeader } from './use-header';
export { useIsOverPhoto } from './use-is-over-photo';
