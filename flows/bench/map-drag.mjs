// Times the frames while a finger drags the map of Oxford's 130 homes about.
//   node flows/bench/map-drag.mjs http://localhost:8080 [how many times slower the processor is made]
import { timeMapDrag } from './time-map-drag.mjs';

await timeMapDrag({
  path: '/for-sale/property/oxford/',
  async showPins(page) {
    await page.getByTestId('map-view-button').tap();
    await page.getByText('130 of 130').waitFor();
  },
});
