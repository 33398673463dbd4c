import { sample, type Chapter } from './chapter';

export const webChapter: Chapter = {
  title: 'Web pages',
  screens: [
    { name: 'Help centre', address: sample('help-centre') },
    { name: 'Cookie policy', address: sample('cookie-policy') },
    { name: 'Find agents, signed in', address: sample('find-agents'), account: 'owner' },
  ],
  hints: [
    '“Find agents” shows the cookies that it got, and has a link of every kind that the app treats differently.',
    'The switch “pages” makes the web pages slow or unreachable.',
  ],
};
