export { usePostcodeLookup, type Address } from './use-postcode-lookup';
