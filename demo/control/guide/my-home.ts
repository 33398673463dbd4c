import { sample, type Chapter } from './chapter';

export const myHomeChapter: Chapter = {
  title: 'My Home',
  screens: [
    { name: 'Onboarding', address: '/my-home-onboarding' },
    { name: 'Notification nudge', address: sample('push-nudge'), account: 'landlord' },
  ],
};
