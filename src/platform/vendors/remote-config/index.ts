export { remoteConfigClient } from './remote-config-client';
