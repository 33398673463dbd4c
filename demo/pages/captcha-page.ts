import { randomUUID } from 'node:crypto';

import { html } from './html';
import type { WebPage } from './page-frame';

/** Believes everybody, and hands the app a new token each time. */
export function captchaPage(): WebPage {
  return {
    title: 'One quick check',
    body: html`
      <h1>One quick check</h1>
      <p>Before you send a report, please show us that you are not a robot.</p>
      <button value="${randomUUID()}" onclick="window.ReactNativeWebView?.postMessage(this.value)">
        I am human
      </button>
    `,
  };
}
