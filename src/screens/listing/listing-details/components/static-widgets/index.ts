export { StaticWidgetsContainer } from './static-widgets-container';
