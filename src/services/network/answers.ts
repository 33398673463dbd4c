import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type FieldNode } from 'graphql';

/** For how long an answer counts as what holds now. */
const YOUNG_MS = 60_000;

type Question = { query: DocumentNode; variables?: OperationVariables };

type Asking = {
  key: string;
  at: number;
  isAboutUser: boolean;
  hasCome?: boolean;
  /** A change or a failure has followed. */
  isOld?: boolean;
  /** Another user has signed in, or out. */
  isForeign?: boolean;
};

/** Those of the last minute, on their way or answered. */
const asked = new Set<Asking>();

export const nameOf = (document: DocumentNode) => getMainDefinition(document).name?.value;

export const rootFieldsOf = (document: DocumentNode): FieldNode[] =>
  getMainDefinition(document).selectionSet.selections.filter((node) => node.kind === Kind.FIELD);

/** One text for each question, however often it is asked, and however much of a list it asks for. */
export function keyOf({ query, variables: { after, first, offset, limit, ...subject } = {} }: Question) {
  return `${nameOf(query)} ${JSON.stringify(subject)}`;
}

const isRecent = ({ at }: Asking) => Date.now() - at < YOUNG_MS;

/** Whether the question need not be asked: its answer is young, or on its way. */
export function isAnswered(question: Question): boolean {
  const key = keyOf(question);
  const latest = [...asked].findLast((asking) => asking.key === key);
  return latest !== undefined && isRecent(latest) && !latest.isOld;
}

/** The root fields that hold what the user has entered, saved or hidden. Everything else is the same for all. */
const OWN_FIELDS = /^(user|favourites|saved|allHidden|propert)/;

export function noteAsked({ query, variables }: Question): Asking {
  const isAboutUser = rootFieldsOf(query).some(({ name }) => OWN_FIELDS.test(name.value));
  const asking = { key: keyOf({ query, variables }), at: Date.now(), isAboutUser };
  for (const earlier of asked)
    if (!isRecent(earlier) || (earlier.hasCome && earlier.key === asking.key)) asked.delete(earlier);
  asked.add(asking);
  return asking;
}

/** Marks answers about the user as out of date; with `areAtHand: false` only those that are still on their way. */
export function outdateAnswers({ isForeign = false, areAtHand = true } = {}): void {
  for (const asking of asked) {
    if (!asking.isAboutUser || (asking.hasCome && !areAtHand)) continue;
    asking.isOld = true;
    asking.isForeign ||= isForeign;
  }
}
