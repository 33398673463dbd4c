import type { Account } from '../../world/accounts';

export const TOPICS = { email_newsletter: 18, email_new_homes_offers: 19, email_offers: 20 };

/** Registration and enquiries have ids of their own for the topics of the settings. */
const SAME_TOPIC = new Map([
  [22, TOPICS.email_newsletter],
  [23, TOPICS.email_new_homes_offers],
  [26, TOPICS.email_offers],
]);

type Answer = { id: number; agreed: boolean };

/** The newest answer about a topic holds, wherever it was given. */
export const readConsents = (answers: Answer[]): Account['consents'] =>
  new Map(answers.map(({ id, agreed }) => [SAME_TOPIC.get(id) ?? id, agreed]));
