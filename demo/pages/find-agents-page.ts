/*
 * Builds the page that compares agents for a home, and shows what the app handed to its web view.
 * The uprn in the address leads to the home, and the home's place to the agents. The cookies are
 * read once: one of them leads to the session and its account, and the same map fills the list at
 * the foot. The buttons report to the app through the script, and the sample links try out the
 * different ways in which the app treats an address.
 */
import { findAccountById, readSession } from '../api/sessions';
import type { Exchange } from '../server';
import { agentsOf, type Agent } from '../world/agents';
import { LISTING_IDS } from '../world/listings';
import { findHome, fullAddressOf } from '../world/sold-homes';
import { html } from './html';
import type { WebPage } from './page-frame';

const AGENTS_SHOWN = 3;
const CONSENT_COOKIES = ['cookie_consents', 'hide_cookie_banner'];
/**
 * The page says only whether these are present, so that no session value is printed, while the
 * consent cookies are shown with their values.
 */
const SESSION_COOKIES = ['quarvosid', 'quarvopsid', '__Host-quarvoat', '__Host-quarvort'];

/** Tells the app through the web view's bridge, where the page has one. */
const SCRIPT = html`<script>
  function requestValuation(button) {
    const event = { eventName: 'Agent Valuation Requested', eventLabel: button.value };
    window.ReactNativeWebView?.postMessage(JSON.stringify({ type: 'analytics_track', event }));
    button.textContent = 'Requested';
    button.disabled = true;
  }
</script>`;

/**
 * 'a=1; b=x=y' gives a as 1 and b as x=y, because a name ends at the first equals sign and a value
 * at the semicolon. Values are not decoded, the last of a repeated name wins, and a missing header
 * gives an empty map.
 */
function readCookies(header = ''): Map<string, string> {
  return new Map(
    [...header.matchAll(/([^=; ]+)=([^;]*)/g)].map(([, name = '', value = '']) => [name, value]),
  );
}

/**
 * The script reads the brand from the button's value and sends it as the event's label, so the
 * value has to stay the brand.
 */
const agentCard = ({ brand, address, postcode }: Agent) => html`
  <section class="card">
    <h2>${brand}</h2>
    <p class="note">${address}, ${postcode}</p>
    <button value="${brand}" onclick="requestValuation(this)">Request a valuation</button>
  </section>
`;

function sampleLinks({ hostname, port }: URL) {
  // This same server under another name, so that no network is needed.
  const otherSite = `http://${hostname === 'localhost' ? '127.0.0.1' : 'localhost'}:${port}/partners/lender`;
  // Each entry is a label, an address and what the app should do with it; the last is only text,
  // so it has to be kept in step with the app by hand.
  return [
    [
      'A home for sale nearby',
      `/for-sale/details/${LISTING_IDS.withEverything}/`,
      'Opens the app’s own screen.',
    ],
    ['Terms of use', '/terms/', 'Has no screen in the app, so it opens outside.'],
    ['A lender’s site', otherSite, 'Loads here.'],
    ['Sign in', '/signin/', 'Does nothing.'],
    ['An advert', 'https://www.googleadservices.com/pagead/aclk', 'Does nothing.'],
  ].map(
    ([label, url, outcome]) =>
      html`<li><a href="${url}">${label}</a><span class="note">${outcome}</span></li>`,
  );
}

/** The page that the app opens with the user's session. */
export function findAgentsPage({ request, params, origin, sandbox }: Exchange): WebPage {
  const cookies = readCookies(request.headers.cookie);
  // Hands the cookie over under the header name that readSession looks for, so the page finds its
  // session in the same way as a request with that header.
  const session = readSession({ 'x-quarvo-psid': cookies.get('quarvopsid') });
  const account = session && findAccountById(sandbox, session.userId);
  // The route also matches without a number, hence the fallback. With no home, the agents' part of
  // the template has no value, which html turns into nothing.
  const home = findHome(params.uprn ?? '');

  return {
    title: 'Compare local agents',
    body: html`
      <h1>Compare local agents</h1>
      <p>${home ? `Agents who sell homes like ${fullAddressOf(home)}.` : 'We do not know this home.'}</p>
      <p class="note">${account ? `Signed in as ${account.email}` : 'Not signed in'}</p>
      ${home && agentsOf(home.street.place).slice(0, AGENTS_SHOWN).map(agentCard)}
      <h2>Links to try in the app</h2>
      <ul class="links">
        ${sampleLinks(new URL(origin))}
      </ul>
      <details class="card tinted">
        <summary>Cookies that this page got</summary>
        <dl>
          ${CONSENT_COOKIES.map(
            (name) =>
              html`<dt>${name}</dt>
                <dd>${cookies.get(name) ?? 'Missing'}</dd>`,
          )}
          ${SESSION_COOKIES.map(
            (name) =>
              html`<dt>${name}</dt>
                <dd>${cookies.has(name) ? 'Present' : 'Missing'}</dd>`,
          )}
        </dl>
      </details>
      ${SCRIPT}
    `,
  };
}
