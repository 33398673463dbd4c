/** Only the browser's styling engine needs help. */
export function tuneStyleEngine() {}
