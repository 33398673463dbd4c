import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type FieldNode } from 'graphql';

/** For how long an answer counts as what holds now. */
const YOUNG_MS = 60_000;

type Question = { query: DocumentNode; variables?: OperationVariables };

type Asking = {
  key: string;
  at: number;
  fields: string;
  hasCome?: boolean;
  /** A change or a failure has followed. */
  isOld?: boolean;
  /** Another user has signed in, or out. */
  isForeign?: boolean;
};

/** Those of the last minute, on their way or answered. */
const asked = new Set<Asking>();

/** Those that have failed last, and whether they have been repeated since the server answered others. */
const failed = new Map<string, boolean>();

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
  return [...asked].some((asking) => asking.key === key && isRecent(asking) && !asking.isOld);
}

/** The root fields that hold what the user has entered, saved or hidden. */
const OWN_FIELDS = /\b(user|favourites|saved|allHidden|propert)/;
const SAVED_OR_HIDDEN = /\b(favourites|saved|allHidden)/;

export function noteAsked({ query, variables }: Question): Asking {
  const fields = String(rootFieldsOf(query).map(({ name }) => name.value));
  const asking = { key: keyOf({ query, variables }), at: Date.now(), fields };
  for (const earlier of asked)
    if (!isRecent(earlier) || (earlier.hasCome && earlier.key === asking.key)) asked.delete(earlier);
  asked.add(asking);
  return asking;
}

/** Whether others that have failed are worth repeating now. Each is so once, or one that always fails would never rest. */
export function noteAnswered(asking: Asking, hasFailed: boolean): boolean {
  asking.hasCome = true;
  asking.isOld ||= hasFailed;
  if (hasFailed) failed.set(asking.key, failed.get(asking.key) ?? false);
  else failed.delete(asking.key);
  if (hasFailed || ![...failed.values()].includes(false)) return false;
  failed.forEach((_, key) => failed.set(key, true));
  return true;
}

/** Marks answers about the user as old. After a heart, only lists of homes on their way: those at hand are edited. */
export function outdateAnswers({ isForeign = false, areAtHand = true } = {}): void {
  // Of another user, any answer may be their own.
  const changed = isForeign ? /./ : areAtHand ? OWN_FIELDS : SAVED_OR_HIDDEN;
  for (const asking of asked) {
    if (!changed.test(asking.fields) || (asking.hasCome && !areAtHand)) continue;
    asking.isOld = true;
    asking.isForeign ||= isForeign;
  }
}
