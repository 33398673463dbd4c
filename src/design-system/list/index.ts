export { List } from './list';
export { ListItem } from './list-item';
export { UnorderedList } from './unordered-list';
