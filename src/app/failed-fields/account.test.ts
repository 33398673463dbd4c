import { SCREEN } from '@/navigation';
import { testFailedFields } from '@test/failed-fields';

testFailedFields([
  {
    name: 'the marketing preferences',
    account: 'owner',
    route: SCREEN.MARKETING_PREFERENCES_SETTINGS,
    halves: ['fetchUser'],
  },
]);
