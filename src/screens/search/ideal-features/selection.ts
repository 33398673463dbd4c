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

/** Those that `others` lacks. Texts that differ in case alone are two features here. */
export const without = (features: readonly IdealFeature[], others: readonly IdealFeature[]) =>
  features.filter(({ value }) => !others.some((other) => other.value === value));

/** Takes it out if it is there. Presses can come faster than the pills are disabled. */
export function toggleFeature(features: IdealFeature[], feature: IdealFeature): IdealFeature[] {
  const others = without(features, [feature]);
  const hasRoom = others.length === features.length && features.length < MAX_KEYWORDS;
  return hasRoom ? [...features, feature] : others;
}

/** The ways in which the user chose these features, each once. */
export function getFeatureMethods(features: readonly IdealFeature[]): IdealFeature['type'][] {
  return [...new Set(features.map(({ type }) => type))].filter((type) => type !== 'preselected');
}
