/*
 * Builds the valuation page, whose form sends nothing: once the browser finds the required
 * postcode filled in, the submit handler cancels the request and reveals the hidden note, which it
 * finds by the name answer.
 */
import { html } from './html';
import type { WebPage } from './page-frame';

export const valuationPage = (): WebPage => ({
  title: 'Get a valuation',
  body: html`
    <h1>What is your home worth?</h1>
    <p>
      A local agent can visit and give you an expert valuation. It is free, and you are under no obligation.
    </p>
    <form class="card tinted" onsubmit="event.preventDefault(); this.elements.answer.hidden = false">
      <label
        >Postcode <input name="postcode" autocomplete="postal-code" placeholder="e.g. OX2 6HT" required
      /></label>
      <button>Find local agents</button>
      <output name="answer" hidden
        ><p class="note">The demo ends here: no agent has been contacted.</p></output
      >
    </form>
  `,
});
