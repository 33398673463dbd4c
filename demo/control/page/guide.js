/*
 * Builds the guide: for each chapter a heading, links to its screens and its hints. A click reads
 * the current settings, writes those that the screen needs, changes the account, opens the address
 * in the device's window and then redraws the controls.
 */
import { call } from './api.js';
import { byId, element } from './dom.js';

/**
 * Null removes a setting on the server, so ['a', 'b'] becomes { a: null, b: null }.
 */
const allOff = (keys) => Object.fromEntries(keys.map((key) => [key, null]));

/** The list of screens. Each link first makes the device and the flags what its screen needs. */
export function setUpGuide({ chapters, screens, flags }, { becomeUser, redraw }) {
  function screenLink({ name, address, account, flags: variants, remoteConfig, switches }) {
    const href = `/demo/frame.html?${new URLSearchParams({ open: address })}`;
    const needs = [account, Object.keys(variants).length > 0 && 'flag'].filter(Boolean).join(', ');

    async function open(event) {
      event.preventDefault();
      const current = await call('GET', 'settings');
      // The theme is the visitor's choice, and its flag stays as it is.
      const others = flags.filter(({ isTheme }) => !isTheme).map(({ key }) => key);
      // The screen's own values are spread last and win over the nulls. The current settings are
      // read first because only they tell which remote settings and switches have to be removed.
      await call('PUT', 'settings', {
        flags: { ...allOff(others), ...variants },
        remoteConfig: { ...allOff(Object.keys(current.remoteConfig)), ...remoteConfig },
        switches: { ...allOff(Object.keys(current.switches)), ...switches },
      });
      await becomeUser(account);
      // Opened after the settings and the account are in place, because the app reads them when it
      // starts.
      window.open(href, 'quarvo');
      await redraw();
    }
    return element('a', { href, onclick: open }, name, needs && element('small', {}, ` ${needs}`));
  }

  byId('guide').append(
    ...chapters.flatMap(({ title, hints = [] }) => [
      element('h3', {}, title),
      element(
        'div',
        { className: 'screens' },
        ...screens.filter(({ chapter }) => chapter === title).map(screenLink),
      ),
      ...hints.map((hint) => element('p', { className: 'hint' }, hint)),
    ]),
  );
}
