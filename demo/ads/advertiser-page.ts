import { html } from '../pages/html';
import type { WebPage } from '../pages/page-frame';
import { HttpError, type Exchange } from '../server';
import { ADVERTISERS } from './advertisers';

/** Where a click on an ad leads. */
export function advertiserPage({ params }: Exchange): WebPage {
  const site = ADVERTISERS.find(({ id }) => id === params.advertiser);
  if (!site) throw new HttpError(404, 'There is no such advertiser.');

  return {
    site,
    title: 'Welcome',
    body: html`
      <h1>Welcome to ${site.name}</h1>
      <p>This page stands in for an advertiser’s web site. Your click is listed on the demo page.</p>
    `,
  };
}
