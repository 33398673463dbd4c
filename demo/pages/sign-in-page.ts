import type { Exchange } from '../server';
import { html } from './html';
import type { WebPage } from './page-frame';

/** Where tracked links to an account page end. The app reads the way on from the address. */
export function signInPage({ url }: Exchange): WebPage {
  const returnUrl = url.searchParams.get('return_url');
  return {
    title: 'Sign in',
    body: html`
      <h1>Sign in to Quarvo</h1>
      <p>This page stands in for the web site’s sign-in. In the demo, you sign in through the app.</p>
      ${
        returnUrl &&
        html`<dl class="card tinted">
          <dt>The site would then open</dt>
          <dd>${returnUrl}</dd>
        </dl>`
      }
    `,
  };
}
