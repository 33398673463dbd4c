import path from 'node:path';

import {
  eventsIn,
  HttpError,
  json,
  NO_CONTENT,
  readJson,
  resetSandbox,
  serveFile,
  type Route,
} from '../server';
import { describeDevice, prepareDevice } from './device';
import { describeOptions } from './options';
import { changeSettings, readSettings } from './settings';

const PAGE_DIRECTORY = path.join(__dirname, 'page');
const FONT_DIRECTORY = path.join(__dirname, '../../node_modules/@expo-google-fonts');

/** Serves the file of the directory that the pattern's group `file` names. */
const fileRoute = (pattern: RegExp, directory: string): Route => ({
  method: 'GET',
  path: pattern,
  async answer({ request, params }) {
    const reply = await serveFile(request, directory, params.file ?? 'index.html');
    if (!reply) throw new HttpError(404, 'There is no such file.');
    return reply;
  },
});

/** The /demo page and the API that it shares with the flows. */
export const controlRoutes: Route[] = [
  fileRoute(/^\/demo(?:\/(?<file>[\w-]+\.\w+)?)?$/, PAGE_DIRECTORY),
  fileRoute(/^\/demo\/fonts\/(?<file>.+\.ttf)$/, FONT_DIRECTORY),
  { method: 'GET', path: '/demo/api/options', answer: () => json(describeOptions()) },
  { method: 'GET', path: '/demo/api/settings', answer: ({ sandbox }) => json(readSettings(sandbox)) },
  {
    method: 'PUT',
    path: '/demo/api/settings',
    async answer({ request, sandbox }) {
      changeSettings(sandbox, await readJson(request));
      return json(readSettings(sandbox));
    },
  },
  {
    method: 'POST',
    path: '/demo/api/reset',
    answer({ sandbox }) {
      resetSandbox(sandbox);
      return NO_CONTENT;
    },
  },
  { method: 'GET', path: '/demo/api/events', answer: ({ sandbox }) => json(eventsIn(sandbox)) },
  {
    method: 'DELETE',
    path: '/demo/api/events',
    answer({ sandbox }) {
      eventsIn(sandbox).length = 0;
      return NO_CONTENT;
    },
  },
  {
    method: 'POST',
    path: '/demo/api/device',
    answer: async ({ request, sandbox }) => json(prepareDevice(sandbox, await readJson(request))),
  },
  {
    method: 'POST',
    path: '/demo/api/device/describe',
    answer: async ({ request }) => json(describeDevice(await readJson(request))),
  },
];
