/*
 * Builds the two help pages, the help centre and the article about passwords. Both are fixed text
 * that takes nothing from the request, so they have no parameters. The article links back to the
 * help centre by its address, which has to match the route that serves it.
 */
import { html } from './html';
import type { WebPage } from './page-frame';

/**
 * Each key is a question and its value the answer, and the cards follow the order written here.
 * Both are escaped when they are drawn, so markup in an answer would appear as text.
 */
const ANSWERS = {
  'How do I hear about new homes first?':
    'Save a search and turn on its alerts. We tell you as soon as a home that matches comes on the market.',
  'Why am I not getting notifications?':
    'Check that the saved search has app notifications on, and that your phone’s settings allow them for Quarvo.',
  'How is my home’s estimate worked out?':
    'From recent sales nearby and what we know about the home. Correct its details in My Home to improve it.',
  'How do I bring back a home that I hid?':
    'Open your hidden properties in the Account tab, and unhide it there.',
  'How do I delete my account?': 'Sign in, open the Account tab and choose to delete your account.',
};

/**
 * Each card is markup of its own, so the list is joined as it stands, while the question and
 * answer inside a card are escaped.
 */
export const helpCentrePage = (): WebPage => ({
  title: 'Help centre',
  body: html`
    <h1>How can we help?</h1>
    <p>Answers to the questions that we are asked most.</p>
    ${Object.entries(ANSWERS).map(
      ([question, answer]) =>
        html`<details class="card">
          <summary>${question}</summary>
          <p>${answer}</p>
        </details>`,
    )}
    <h2>Still stuck?</h2>
    <ul class="links">
      <li>
        <a href="mailto:help@quarvo.example">Email us</a
        ><span class="note">We answer within two working days.</span>
      </li>
      <li>
        <a href="tel:02079460000">Call 020 7946 0000</a
        ><span class="note">Monday to Friday, 9am to 5pm.</span>
      </li>
      <li><a href="/terms/">Terms of use</a></li>
    </ul>
  `,
});

/**
 * The password rules are plain text here and are not read from any check, so a change to what the
 * demo accepts has to be repeated in this list.
 */
export const passwordArticle = (): WebPage => ({
  title: 'Manage your password',
  body: html`
    <h1>Manage your Quarvo password</h1>
    <p>A strong password is long, and used for nothing else. Ours need at least:</p>
    <ul>
      <li>8 characters</li>
      <li>one uppercase and one lowercase letter</li>
      <li>one number</li>
      <li>one special character</li>
    </ul>
    <p>Three or four words that don’t belong together are hard to guess and easy to remember.</p>
    <p>To change yours, open the Account tab and choose “Change password”.</p>
    <a class="button" href="/hc/en-gb">More help</a>
  `,
});
