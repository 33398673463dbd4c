import type { EventTable } from './event-table';

export type EventName = keyof EventTable;

export type AnalyticsEvent<Name extends EventName> = {
  eventName: Name;
  sendToRudderStackOnly?: boolean;
} & EventTable[Name];

/** The fields of an event's taxonomy. */
export type TaxonomyOf<Name extends EventName> = EventTable[Name] extends { taxonomy?: infer Known }
  ? Known
  : never;

/**
 * Refuses fields that the event doesn't have. The compiler looks for them only in what is written on the spot,
 * and most events are put together from records of their screen.
 */
export type Exactly<Name extends EventName, Given> = {
  taxonomy?: Given & { [Field in Exclude<keyof NonNullable<Given>, keyof TaxonomyOf<Name>>]: never };
};

export function getSemanticScoreContextDim(score: number | string | null | undefined): string | undefined {
  return score == null ? undefined : `semantic_score:${score}`;
}
