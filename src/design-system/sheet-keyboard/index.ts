export { useFollowField } from './use-follow-field';
