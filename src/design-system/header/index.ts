export { BackButton } from './back-button';
export { Header, HEADER_ROW_HEIGHT, type HeaderProps } from './header';
export { ModalHeader, RootScreenHeader } from './route-headers';
export {
  cardOptions,
  modalOptions,
  modalWithoutHeaderOptions,
  screenOptions,
  verticalAnimation,
} from './screen-options';
export { useHeader, type UseHeaderProps } from './use-header';
export { useIsOverPhoto } from './use-is-over-photo';
