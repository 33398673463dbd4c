const COMPARED_PARTS = 3;

function readVersion(version: string): number[] | undefined {
  const parts = version.split('.').map((part) => part.trim());
  return version.trim() && parts.every((part) => /^\d*$/.test(part)) ? parts.map(Number) : undefined;
}

/** A version that cannot be read never counts as too old, which would lock the user out. */
export function isVersionBelowMinimum(current: string, minimum: string): boolean {
  const currentParts = readVersion(current);
  const minimumParts = readVersion(minimum);
  if (!currentParts || !minimumParts) return false;

  for (let position = 0; position < COMPARED_PARTS; position++) {
    const difference = (currentParts[position] ?? 0) - (minimumParts[position] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
