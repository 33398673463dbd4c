export type * from './authentication';
export type * from './house-prices';
export type * from './leads';
export type * from './listing';
export type * from './my-home';
export type * from './navigators';
export type * from './search';
