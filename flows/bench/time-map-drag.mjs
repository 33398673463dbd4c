/*
 * Drags a finger in circles over a map in a phone-sized Chromium page and prints how smoothly the
 * frames came and how much work they cost. The caller supplies the path and a `showPins` step; the
 * address and the CPU slowdown come from the command line. Frame gaps are gathered inside the page
 * while touches are sent from here, so the two run side by side. The timings are printed only once
 * a pin proves that the map has moved.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

import { consentedUser } from './consented-user.mjs';

const [address, slowdown = '1'] = process.argv.slice(2);

const DRAG_MS = 8000;
const LAP_MS = 2000;
const CENTRE = { x: 206, y: 480 };
const RADIUS = 150;
// Frames come in steps of a sixtieth of a second; the margin is for the clock's rounding.
const LATE_MS = 16.7 + 1;

const executablePath =
  process.env.CHROMIUM_PATH ??
  process.env.PATH.split(delimiter)
    .map((folder) => join(folder, 'chromium'))
    .find(existsSync);

/**
 * One lap takes `LAP_MS`, clockwise from the top: 0 ms gives (206, 330), 500 ms gives (356, 480)
 * and 1000 ms gives (206, 630).
 */
function fingerAt(ms) {
  const angle = (2 * Math.PI * ms) / LAP_MS;
  return [{ x: CENTRE.x + RADIUS * Math.sin(angle), y: CENTRE.y - RADIUS * Math.cos(angle) }];
}

/** Runs in the page. */
async function timeFrames(duration) {
  const frame = () => new Promise(globalThis.requestAnimationFrame);
  const times = [await frame()];
  while (times.at(-1) - times[0] < duration) times.push(await frame());
  // `slice(1)` shifts the indexes by one, so `times[index]` is the frame before: stamps 0, 17, 33
  // give gaps 17 and 16.
  return times.slice(1).map((time, index) => time - times[index]);
}

/** Opens `path`, lets `showPins` bring up the map, and times the frames while a finger drags it about. */
export async function timeMapDrag({ path, showPins }) {
  const browser = await chromium.launch({ executablePath });
  try {
    const phone = {
      viewport: { width: 412, height: 915 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
    };
    const page = await browser.newPage({ ...phone, ...(await consentedUser()) });
    // A development build would reload whenever a source file is saved.
    await page.routeWebSocket(/\/(hot|message)\b/, () => {});
    await page.goto(new URL(path, address).href);
    await showPins(page);
    await page.waitForTimeout(2000);

    const pin = page.getByTestId('marker-pin').first();
    const before = await pin.boundingBox();
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: Number(slowdown) });
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    const touch = (type, ms) => session.send('Input.dispatchTouchEvent', { type, touchPoints: fingerAt(ms) });
    const workDone = async () =>
      (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')
        .value;

    const workBefore = await workDone();
    await touch('touchStart', 0);
    // Not awaited here, or the frames would be timed before the finger moves.
    const timing = page.evaluate(timeFrames, DRAG_MS);
    for (const start = Date.now(); Date.now() - start < DRAG_MS;)
      await touch('touchMove', Date.now() - start);
    const frames = (await timing).sort((a, b) => a - b);
    const work = (await workDone()) - workBefore;

    // Half a lap puts the finger 300 px below its start, so a pin that moved down less than 150 px
    // was not dragged along.
    await touch('touchMove', LAP_MS / 2);
    await page.waitForTimeout(200);
    if ((await pin.boundingBox()).y - before.y < RADIUS)
      throw new Error('The map did not follow the finger.');

    // `TaskDuration` counts seconds, so 2 s of work over the 8 s drag prints as 250 ms per second.
    console.table({
      frame_ms: frames[Math.floor(frames.length / 2)],
      frame_p95_ms: frames[Math.floor(frames.length * 0.95)],
      frames_late_pct: (100 * frames.filter((ms) => ms > LATE_MS).length) / frames.length,
      drag_work_ms: (1000 * work) / (DRAG_MS / 1000),
    });
  } finally {
    await browser.close();
  }
}
