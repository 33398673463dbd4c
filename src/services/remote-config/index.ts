export { REMOTE_CONFIG_DEFAULT_VALUES, type RemoteValues } from './default-values';
export { getValue } from './get-value';
export { RemoteConfigurableFeature } from './remote-configurable-feature';
export { setUpRemoteConfig } from './set-up-remote-config';
