export { amplitudeClient } from './amplitude-client';
