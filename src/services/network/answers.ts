import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type FieldNode } from 'graphql';

/** For how long an answer counts as what holds now. */
const YOUNG_MS = 60_000;

type Question = { query: DocumentNode; variables?: OperationVariables };

/** By its key, what was asked of late. */
const asked = new Map<string, { query: DocumentNode; at: number }>();
let changes = 0;

export const nameOf = (document: DocumentNode) => getMainDefinition(document).name?.value;

export const rootFieldsOf = (document: DocumentNode): FieldNode[] =>
  getMainDefinition(document).selectionSet.selections.filter((node) => node.kind === Kind.FIELD);

/** One text for each question, however often it is asked. */
export const keyOf = ({ query, variables = {} }: Question) => `${nameOf(query)} ${JSON.stringify(variables)}`;

const isYoung = ({ at }: { at: number }) => Date.now() - at < YOUNG_MS;

/** Whether the question need not be asked: its answer is young, or on its way. */
export const isAnswered = (question: Question) => isYoung(asked.get(keyOf(question)) ?? { at: -Infinity });

/** Results are read from top to bottom, and no press of the user changes them. */
const isSearch = (document: DocumentNode) =>
  rootFieldsOf(document).every(({ name }) => name.value === 'searchListings');

/** Gives a test of whether the answer has been overtaken by a change since. */
export function noteAsked(question: Question): () => boolean {
  for (const [key, earlier] of asked) if (!isYoung(earlier)) asked.delete(key);
  asked.set(keyOf(question), { query: question.query, at: Date.now() });

  const changesBefore = changes;
  return () => changes !== changesBefore && !isSearch(question.query);
}

export const noteUnanswered = (question: Question) => void asked.delete(keyOf(question));

/** For whatever may change what the server would say. It overtakes the answers that are on their way. */
export const noteChange = () => void (changes += 1);

/** For a change that many screens may show, or another user: each screen asks again when it comes on show. */
export function outdateAnswers(): void {
  noteChange();
  for (const [key, { query }] of asked) if (!isSearch(query)) asked.delete(key);
}
