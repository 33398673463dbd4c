import { createListeners } from '@/utils/listeners';

const openings = createListeners();

/** For what would hide or replace a link's screen, such as an open sheet or an older link's search. */
export const onLinkOpening = openings.subscribe;

export const makeWayForLink = openings.notify;
