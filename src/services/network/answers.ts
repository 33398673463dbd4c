import type { DocumentNode, OperationVariables } from '@apollo/client';
import { Kind, type FieldNode } from 'graphql';

/** For how long an answer counts as what holds now. */
const YOUNG_MS = 60_000;

type Question = { query: DocumentNode; variables?: OperationVariables };

/** The questions that were sent of late, oldest first. */
const asked = new Map<string, { query: DocumentNode; at: number }>();
let changes = 0;

const operationOf = ({ definitions }: DocumentNode) =>
  definitions.find((node) => node.kind === Kind.OPERATION_DEFINITION);

export const nameOf = (document: DocumentNode) => operationOf(document)?.name?.value;

export const rootFieldsOf = (document: DocumentNode): FieldNode[] =>
  operationOf(document)?.selectionSet.selections.filter((node) => node.kind === Kind.FIELD) ?? [];

/** One text for each question, however often it is asked. */
export const keyOf = ({ query, variables = {} }: Question) => `${nameOf(query)} ${JSON.stringify(variables)}`;

const isOver = (time: number) => Date.now() - time >= YOUNG_MS;

/** Whether the question needs not be asked: its answer is young, or on its way. */
export const isAnswered = (question: Question) => !isOver(asked.get(keyOf(question))?.at ?? -Infinity);

export function noteAsked(question: Question): void {
  for (const [key, { at }] of asked) {
    if (!isOver(at)) break;
    asked.delete(key);
  }
  asked.delete(keyOf(question));
  asked.set(keyOf(question), { query: question.query, at: Date.now() });
}

export const noteUnanswered = (question: Question) => void asked.delete(keyOf(question));

/** For whatever changes what the server would say: an accepted change, or another user. */
export const noteChange = () => void (changes += 1);

/** Gives a test of whether an answer to what is asked now has been overtaken by a change. */
export function watchChanges(): () => boolean {
  const changesBefore = changes;
  return () => changes !== changesBefore;
}

/** Results are read from top to bottom, and no press of the user changes them. */
export const isSearch = (document: DocumentNode) =>
  rootFieldsOf(document).every(({ name }) => name.value === 'searchListings');

/** For a change that many screens may show: each asks again when it comes on show. */
export function outdateAnswers(): void {
  for (const [key, { query }] of asked) if (!isSearch(query)) asked.delete(key);
}
