/** A page has no say in how its window is turned. */
export const setRotation: (isFree: boolean) => Promise<void> = () => Promise.resolve();
