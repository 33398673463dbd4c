export { Illustration, type IllustrationProps } from './illustration';
export { illustrationRegistry, type IllustrationName } from './illustration-registry';
