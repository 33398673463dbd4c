export { Phone, type PhoneOptions } from './phone';
export { expect, test } from './test';
