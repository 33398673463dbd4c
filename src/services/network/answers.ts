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
const OWN_FIELDS = new Set([
  'user',
  'favourites',
  'savedListingSummaries',
  'allHiddenListingIds',
  'userSortPreferencesV2',
  'property',
  'propertiesMapSearch',
]);

export function noteAsked({ query, variables }: Question): Asking {
  asked.forEach((earlier) => isRecent(earlier) || asked.delete(earlier));
  const isAboutUser = rootFieldsOf(query).some(({ name }) => OWN_FIELDS.has(name.value));
  const asking = { key: keyOf({ query, variables }), at: Date.now(), isAboutUser };
  asked.add(asking);
  return asking;
}

/** For whatever may change what the server holds of the user. Each screen asks again when it comes on show. */
export function outdateAnswers({ isForeign = false } = {}): void {
  for (const asking of asked) {
    if (asking.isAboutUser) Object.assign(asking, { isOld: true, isForeign: asking.isForeign || isForeign });
  }
}
