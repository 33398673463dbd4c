export { NetworkIssueView } from './network-issue-view';
