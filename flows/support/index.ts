export type { DemoApp, DemoSettings } from './demo-app';
export { openSender } from './sender';
export { expect, PHONE, TABLET, test } from './test';
