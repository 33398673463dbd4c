import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type FieldNode } from 'graphql';

/** For how long an answer counts as what holds now. */
const YOUNG_MS = 60_000;

type Question = { query: DocumentNode; variables?: OperationVariables };

/** By its key, what was asked of late. */
const asked = new Map<string, { query: DocumentNode; at: number }>();
let changes = 0;
let users = 0;

export const nameOf = (document: DocumentNode) => getMainDefinition(document).name?.value;

export const rootFieldsOf = (document: DocumentNode): FieldNode[] =>
  getMainDefinition(document).selectionSet.selections.filter((node) => node.kind === Kind.FIELD);

/** One text for each question, however often it is asked, and however much of a list it asks for. */
export function keyOf({ query, variables: { after, first, offset, limit, ...subject } = {} }: Question) {
  return `${nameOf(query)} ${JSON.stringify(subject)}`;
}

const isYoung = ({ at }: { at: number }) => Date.now() - at < YOUNG_MS;

/** Whether the question need not be asked: its answer is young, or on its way. */
export const isAnswered = (question: Question) => isYoung(asked.get(keyOf(question)) ?? { at: -Infinity });

/** The root fields that hold what the user has entered, saved or hidden. Everything else is the same for all. */
const OWN_FIELDS = new Set([
  'user',
  'favourites',
  'savedListingSummaries',
  'allHiddenListingIds',
  'userSortPreferencesV2',
  'property',
  'propertiesMapSearch',
]);

const isAboutUser = (document: DocumentNode) =>
  rootFieldsOf(document).some(({ name }) => OWN_FIELDS.has(name.value));

/** Gives a way to ask whether the answer still holds, or what has overtaken it: another user, or a change. */
export function noteAsked(question: Question): () => 'user' | 'change' | undefined {
  for (const [key, earlier] of asked) if (!isYoung(earlier)) asked.delete(key);
  asked.set(keyOf(question), { query: question.query, at: Date.now() });

  const [usersBefore, changesBefore] = [users, changes];
  return () => {
    if (changes === changesBefore || !isAboutUser(question.query)) return undefined;
    return users === usersBefore ? 'change' : 'user';
  };
}

export const noteUnanswered = (question: Question) => void asked.delete(keyOf(question));

/** For whatever may change what the server holds of the user. It overtakes the answers that are on their way. */
export const noteChange = () => void (changes += 1);

/** For a change that many screens may show: each asks again when it comes on show. */
export function outdateAnswers(): void {
  noteChange();
  for (const [key, { query }] of asked) if (isAboutUser(query)) asked.delete(key);
}

export function noteOtherUser(): void {
  users += 1;
  outdateAnswers();
}
