export { demoClient as remoteConfigClient } from './demo-client';
