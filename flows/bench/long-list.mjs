// A scenario for the bench: 200 rows with pictures and buttons.
import { consentedUser } from './consented-user.mjs';

const row = '[data-testid="long-list-row"]';

export default {
  name: 'long list',
  path: '/long-list',
  ready: `${row} img`,
  list: row,
  row,
  scroll: { distance: 20000, speed: 2000 },
  context: await consentedUser(),
};
