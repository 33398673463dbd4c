type FloorPlanFile = { original?: string | null; caption?: string | null };

export type FloorPlanSet =
  { type: 'image'; uris: string[] } | { type: 'pdf'; uris: { original: string; caption: string }[] };

type FloorPlanSources = {
  floorPlanImages?: readonly FloorPlanFile[] | null;
  floorPlans?: { pdf?: readonly FloorPlanFile[] | null } | null;
};

/** PDF files win over images. Entries without an address are left out, so a set may be empty. */
export function getFloorPlans({ floorPlanImages, floorPlans }: FloorPlanSources): FloorPlanSet | undefined {
  if (floorPlans?.pdf?.length) {
    const uris = floorPlans.pdf.flatMap(({ original, caption }) =>
      original ? [{ original, caption: caption ?? '' }] : [],
    );
    return { type: 'pdf', uris };
  }
  if (floorPlanImages?.length) {
    const uris = floorPlanImages.flatMap(({ original }) => (original ? [original] : []));
    return { type: 'image', uris };
  }
  return undefined;
}
