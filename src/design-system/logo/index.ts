export { Logo, type LogoProps } from './logo';
export { logoRegistry, type LogoName } from './logo-registry';
