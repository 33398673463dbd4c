export type { DemoApp, DemoSettings } from './demo-app';
export { expect, PHONE, TABLET, test } from './test';
