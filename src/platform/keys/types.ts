export type Key = 'Space' | 'Enter' | 'ArrowLeft' | 'ArrowRight';

/** Gives the props that make a view answer these keys while it, or something in it, has the focus. */
export type OnKeys = (handlers: Partial<Record<Key, () => void>>) => object;
