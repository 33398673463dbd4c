export { launchApp } from './launch-app';
