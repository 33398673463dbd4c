import { QUARVO_HELP_CENTRE_URL } from '@/config';
import { SCREEN } from '@/navigation';

/** The web view's parameters. */
export const HELP_CENTRE = { title: 'Help centre', url: QUARVO_HELP_CENTRE_URL, screenName: SCREEN.ACCOUNT };
