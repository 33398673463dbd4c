export { isolateThemeVariables } from './theme-variables';
