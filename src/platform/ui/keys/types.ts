export type Key = 'Space' | 'Enter' | 'ArrowLeft' | 'ArrowRight';

/** Gives the props that make a view answer these keys while it, or something in it, has the focus. */
export type OnKeys = (handlers: Partial<Record<Key, (event: unknown) => void>>) => object;

/** While enabled, answers keys of a browser's keyboard wherever the focus is. Keys go by `KeyboardEvent.key`. */
export type UseShortcuts = (enabled: boolean, handlers: Partial<Record<string, () => void>>) => void;
