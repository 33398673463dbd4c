type Labelled = { label: string } | null;

export type Features = {
  bullets: readonly string[] | null;
  flags: { tenure: Labelled; furnishedState: Labelled } | null;
};

export function getBulletText(features: Features | null | undefined): string[] {
  const { tenure, furnishedState } = features?.flags ?? {};
  return [tenure?.label, furnishedState?.label, ...(features?.bullets ?? [])].flatMap((text) => text || []);
}
