// Times the frames while a finger drags 100 pins of Oxford's sold prices about.
//   node flows/bench/prices-map-drag.mjs http://localhost:8080 [how many times slower the processor is made]
import { timeMapDrag } from './time-map-drag.mjs';

const PINS = 100;
const MOST_SCROLLS = 100;

await timeMapDrag({
  path: '/house-prices/oxford',
  // A search brings 50 homes, and each further page of the list ten more.
  async showPins(page) {
    const pins = page.getByTestId(/marker-pin$|cluster-[\d.]/);
    await pins.first().waitFor();
    await page.mouse.move(206, 750);
    for (let scrolls = 0; (await pins.count()) < PINS; scrolls += 1) {
      if (scrolls === MOST_SCROLLS) throw new Error(`The map did not get ${PINS} pins.`);
      await page.mouse.wheel(0, 3000);
      await page.waitForTimeout(300);
    }
    await page.getByTestId('map-view-button').tap();
  },
});
