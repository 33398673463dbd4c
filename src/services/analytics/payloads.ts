import { camelCase, camelCaseToSnakeCase } from './case-forms';
import type { EcommerceRecord, EventRecord } from './event-table';

type Fields = Record<string, unknown>;

/** What the service has found out about an event. */
type EventContext = {
  baselayer: Fields;
  brand: Fields;
  taxonomy: Fields | undefined;
  replay: Fields;
  mortgageProvider: string;
};

/** A price on application reads as 0 or as no number, and neither is what the home costs. */
const namesAmount = (price: EcommerceRecord['price']) => /[1-9]/.test(String(price));

function createEcommerceProduct({ ecommerce }: EventRecord): Fields | undefined {
  const record: EcommerceRecord | undefined = [ecommerce].flat()[0];
  if (!record) return undefined;

  const { listingId, uprn, price, index } = record;
  return {
    currency_code: '£',
    listing_id: listingId,
    uprn,
    ...(namesAmount(price) && { price: String(price) }),
    ...(typeof index === 'number' && { index: index + 1 }),
  };
}

function getLabels({ eventLabel, eventCategory, eventAction }: EventRecord): Fields {
  return { event_label: eventLabel, event_category: eventCategory, event_action: eventAction };
}

/** Keys are converted before the merge, so that a later `listingId` replaces an earlier `listing_id`. */
function mergeInSnakeCase(...records: (Fields | undefined)[]): Fields {
  return Object.assign({}, ...records.map((record) => camelCaseToSnakeCase(record ?? {})));
}

function omitBy(record: Fields, test: (value: unknown) => boolean): Fields {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => !test(value)));
}

function convertValuesToStrings(record: object): Fields {
  const convert = (value: unknown): unknown => {
    if (typeof value === 'number' || typeof value === 'boolean') return String(value);
    if (Array.isArray(value)) return value.map(convert);
    return typeof value === 'object' && value !== null ? convertValuesToStrings(value) : value;
  };

  // Firebase gives these two keys a meaning of its own and expects numbers there.
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      key === 'index' || key === 'items' ? value : convert(value),
    ]),
  );
}

/** One nested record, in which the product replaces the event's own fields. */
export function buildRudderStackProperties(event: EventRecord, context: EventContext): Fields {
  return {
    baselayer: context.baselayer,
    ...getLabels(event),
    ...context.replay,
    taxonomy: mergeInSnakeCase(
      context.baselayer,
      { mortgage_provider: context.mortgageProvider },
      context.brand,
      context.taxonomy,
      createEcommerceProduct(event),
    ),
  };
}

/** Flat texts, in which the event's own fields replace the product's. */
export function buildFirebaseParameters(event: EventRecord, context: EventContext): Fields {
  const parameters = mergeInSnakeCase(
    getLabels(event),
    { event_camelcase: camelCase(event.eventName) },
    context.brand,
    context.baselayer,
    createEcommerceProduct(event),
    context.taxonomy,
    { mortgage_provider: context.mortgageProvider },
  );
  return convertValuesToStrings(omitBy(parameters, (value) => value == null));
}
