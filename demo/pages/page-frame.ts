import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { HttpError, obeyServiceSwitch, type Exchange, type Reply, type Route } from '../server';
import { html, type Html } from './html';

export interface WebPage {
  title: string;
  /** `page.css` styles plain elements, and has the classes card, tinted, note, links and button. */
  body: Html;
  /** Whose site the page belongs to. Default: Quarvo's. White text has to be readable on the colour. */
  site?: { name: string; colour: string };
}

const QUARVO = { name: 'Quarvo', colour: '#8046f1' };
const STYLE: Html = { markup: readFileSync(join(__dirname, 'page.css'), 'utf8') };

/** The "pagestart" event lets the browser's web view set up its bridge before the page is drawn. */
function frame({ title, body, site = QUARVO }: WebPage): Html {
  return html`<!doctype html>
    <html lang="en-GB" style="--accent: ${site.colour}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} | ${site.name}</title>
        <style>
          ${STYLE}
        </style>
        <script>
          window.frameElement?.dispatchEvent(new Event('pagestart'));
        </script>
      </head>
      <body>
        <header>${site.name}</header>
        <main>${body}</main>
        <footer>A page of the Quarvo demo. Everything on it is made up.</footer>
      </body>
    </html>`;
}

/** What a site shows when it is out of order: a page, and not the bare error that an API answers. */
const OUT_OF_ORDER: WebPage = {
  title: 'Something went wrong',
  body: html`
    <h1>Sorry, we can’t show you this page</h1>
    <p>It is our fault, and we are looking into it.</p>
    <a class="button" href="">Try again</a>
  `,
};

function send(page: WebPage, status = 200): Reply {
  const headers = { 'content-type': 'text/html; charset=utf-8' };
  return { status, headers, body: frame(page).markup };
}

/** Serves a plain web page in the shared frame. The switch "pages" makes them all slow or fail. */
export function pageRoute(path: Route['path'], describe: (exchange: Exchange) => WebPage): Route {
  return {
    method: 'GET',
    path,
    async answer(exchange) {
      try {
        await obeyServiceSwitch(exchange.sandbox, 'pages');
      } catch (error) {
        if (error instanceof HttpError) return send(OUT_OF_ORDER, error.status);
        throw error;
      }
      return send(describe(exchange));
    },
  };
}
