import { compact } from '@/utils/list';

type Labelled = { label: string } | null;

export type Features = {
  bullets: readonly string[] | null;
  flags: { tenure: Labelled; furnishedState: Labelled } | null;
};

export function getBulletText(features: Features | null | undefined): string[] {
  const { tenure, furnishedState } = features?.flags ?? {};
  const texts = compact([tenure?.label, furnishedState?.label, ...(features?.bullets ?? [])]);
  return texts.filter((text) => text !== '');
}
