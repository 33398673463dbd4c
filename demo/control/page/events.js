/*
 * Polls the demo's events and mirrors them as expandable rows, split between an outbox and a
 * general list. Each answer goes through draw, which compares it with the rows kept from the
 * answer before.
 */
import { call } from './api.js';
import { byId, element } from './dom.js';

const POLL_MS = 1000;

const OUTBOX = ['mail', 'inbox', 'phone'];

let rows = new Map();

function eventRow({ service, name, payload, at }) {
  const summary = element(
    'summary',
    {},
    element('time', { dateTime: at }, new Date(at).toLocaleTimeString('en-GB')),
    element('strong', {}, name),
    element('span', { className: `service ${service}` }, service),
  );
  return element('details', {}, summary, element('pre', {}, JSON.stringify(payload, null, 2)));
}

/** Touches only the rows that came or went, so that an opened one stays open. */
function draw(events) {
  const next = new Map();
  for (const event of events) {
    let key = `${event.at}/${event.service}/${event.name}`;
    // Two events with the same time, service and name get the keys k and k+, so both keep a row.
    while (next.has(key)) key += '+';
    const row = rows.get(key) ?? eventRow(event);
    if (!row.isConnected) byId(OUTBOX.includes(event.service) ? 'outbox' : 'events').prepend(row);
    next.set(key, row);
  }
  for (const [key, row] of rows) if (!next.has(key)) row.remove();
  rows = next;
}

export function watchEvents() {
  byId('clear-events').onclick = () => call('DELETE', 'events').then(() => draw([]));

  async function poll() {
    try {
      if (!document.hidden) draw(await call('GET', 'events'));
    } finally {
      // Set after the answer or the failure, so the loop's requests do not overlap and one failure
      // does not end it.
      setTimeout(poll, POLL_MS);
    }
  }
  return poll();
}
