import sharp from 'sharp';

import { floorPlanName } from '../../pictures';
import { runDemoForTests } from '../../testing';

const demo = runDemoForTests();

test.each([
  ['/images/645/430/front_semi_1.jpg', 200],
  ['/images/u/1024/768/front_semi_1.jpg', 200],
  ['/images/..%2f..%2fpackage.json', 404],
  ['/images/0/430/front_semi_1.jpg', 400],
  ['/images/1e9/430/front_semi_1.jpg', 400],
  ['/tiles/12/2033/1357.svg?kind=dark', 200],
  ['/tiles/2/4/0.svg', 400],
  ['/tiles/2/1/0.svg?kind=%3Cscript%3E', 400],
  ['/maps/api/staticmap?center=51.75,-1.25&zoom=14&size=400x200', 200],
  ['/maps/api/staticmap?center=91,0&size=400x200', 400],
  ['/api/app/deferred-link?resolve=fingerprint', 404],
])('%s answers %i', async (address, status) => {
  expect((await demo.visitor().request('GET', address)).status).toBe(status);
});

test.each([
  ['/images/1024/768', 'width="1024" height="768"'],
  ['/images/u/1024/768', 'width="1024" height="682.7"'],
  ['/images/u/1024/200', 'width="300" height="200"'],
])('a photo below %s has %s', async (size, expected) => {
  const answer = await demo.visitor().request('GET', `${size}/front_semi_1.jpg`);
  expect(/<svg[^>]*>/.exec(await answer.text())?.[0]).toContain(expected);
});

test('a position has a postcode on land and none at sea', async () => {
  const results = async (latlng: string) =>
    (await (await demo.visitor().request('POST', `/geocode/json?latlng=${latlng}`)).json()).results;
  expect((await results('51.76,-1.267'))[0].address_components[0].short_name).toMatch(/^OX2 \d[A-Z]{2}$/);
  expect(await results('0,0')).toEqual([]);
});

test('a deferred link is handed out once', async () => {
  const visitor = demo.visitor();
  const ask = () => visitor.request('GET', '/api/app/deferred-link?token=oxford');
  expect(await (await ask()).json()).toMatchObject({ destination: '/for-sale/property/oxford/' });
  expect((await ask()).status).toBe(404);
});

test('a browser gets a photo as JPEG of the size asked for, and a floor plan as its drawing', async () => {
  const get = (name: string) =>
    fetch(`http://127.0.0.1:${demo.port()}/images/645/430/${name}`, {
      headers: { accept: 'image/avif,image/*' },
    });

  const photo = await sharp(await (await get('front_semi_1.jpg')).arrayBuffer()).metadata();
  expect(photo).toMatchObject({ format: 'jpeg', width: 645, height: 430 });

  const plan = await get(floorPlanName({ bedrooms: 3, floor: 0, seed: 1 }));
  expect(plan.headers.get('content-type')).toBe('image/svg+xml');
});
