/*
 * Starts the controls page: the options come first, then device, settings and events side by side,
 * and last the guide, which needs the device's functions, and the deliveries.
 */
import { call } from './api.js';
import { setUpDeliveries } from './deliveries.js';
import { setUpDevice } from './device.js';
import { notify } from './dom.js';
import { watchEvents } from './events.js';
import { setUpGuide } from './guide.js';
import { setUpSettings } from './settings.js';

// Failed calls in click handlers are not caught there, so this is where their message reaches the
// visitor.
addEventListener('unhandledrejection', ({ reason }) => notify(reason.message));

const options = await call('GET', 'options');
const loadSettings = setUpSettings(options);
const [device] = await Promise.all([setUpDevice(options, loadSettings), loadSettings(), watchEvents()]);
setUpGuide(options, device);
await setUpDeliveries();
