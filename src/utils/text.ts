/** Raises the first letter, and leaves the others as they are. */
export const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
