export type { DemoApp, DemoSettings, Device, SentEvent } from './demo-app';
export { expect, PHONE, TABLET, test } from './test';
