import { toSnakeCase } from '@/features/search/path';
import type { IdealFeature } from '@/navigation';

export const MAX_KEYWORDS = 5;

/** The form in which the field compares texts. Popular pills compare them as they are. */
export const normalise = (text: string) => text.trim().toLowerCase();

/** Only letters and digits reach the server, so a text without any would be counted but never searched for. */
export const hasWords = (text: string) => toSnakeCase(text) !== '';

/** The selection that holds these labels. An entry that was there before keeps its letters and its type. */
export function toSelection(
  labels: readonly string[],
  previous: readonly IdealFeature[],
  knownTexts: ReadonlySet<string>,
): IdealFeature[] {
  // Two entries can differ in case alone, when one of them came from a popular pill.
  return labels.slice(0, MAX_KEYWORDS).map(
    (label) =>
      previous.find(({ value }) => value === label) ?? {
        value: label,
        type: knownTexts.has(normalise(label)) ? 'feature_input' : 'custom_input',
      },
  );
}

export const withoutFeature = (features: readonly IdealFeature[], text: string) =>
  features.filter(({ value }) => value !== text);

/** Presses can come faster than their pills go away or are disabled. */
export function withPopularFeature(features: IdealFeature[], text: string): IdealFeature[] {
  const hasNoRoom = features.length >= MAX_KEYWORDS || features.some(({ value }) => value === text);
  return hasNoRoom ? features : [...features, { value: text, type: 'popular_feature' }];
}

/** The ways in which the user chose these features, each once. */
export function getFeatureMethods(features: readonly IdealFeature[]): IdealFeature['type'][] {
  return [...new Set(features.map(({ type }) => type))].filter((type) => type !== 'preselected');
}
