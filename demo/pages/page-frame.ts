import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { obeyServiceSwitch, type Exchange, type Route } from '../server';
import { html, type Html } from './html';

export interface WebPage {
  title: string;
  /** `page.css` styles plain elements, and has the classes card, tinted, note, links and button. */
  body: Html;
  /** Whose site the page belongs to. Default: Quarvo's. White text has to be readable on the colour. */
  site?: { name: string; colour: string };
}

const QUARVO = { name: 'Quarvo', colour: '#7444d6' };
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

/** Serves a plain web page in the shared frame. The switch "pages" makes them all slow or fail. */
export function pageRoute(path: Route['path'], describe: (exchange: Exchange) => WebPage): Route {
  return {
    method: 'GET',
    path,
    async answer(exchange) {
      await obeyServiceSwitch(exchange.sandbox, 'pages');
      return {
        status: 200,
        headers: { 'content-type': 'text/html; charset=utf-8' },
        body: frame(describe(exchange)).markup,
      };
    },
  };
}
