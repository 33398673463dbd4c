type Labelled = { label: string } | null;

export type Features = {
  bullets: readonly string[];
  flags: { tenure: Labelled; furnishedState: Labelled };
};

export function getBulletText(features: Features | null | undefined): string[] {
  if (!features) return [];
  const { tenure, furnishedState } = features.flags;
  return [tenure?.label, furnishedState?.label, ...features.bullets].flatMap((text) => text || []);
}
