export { Phone } from './phone';
export { expect, test } from './test';
