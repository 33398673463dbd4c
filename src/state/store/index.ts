export * from './hooks';
export { startPersistence } from './persistence';
export { createAppStore, rootReducer, store, type AppDispatch, type RootState } from './store';
