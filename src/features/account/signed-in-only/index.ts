export { useSignedInOnly } from './use-signed-in-only';
