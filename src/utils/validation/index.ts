export * from './patterns';
export * from './validators';
