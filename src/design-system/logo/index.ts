export { Logo } from './logo';
export { logoRegistry, type LogoName } from './logo-registry';
