export { setLoading } from './set-loading';
