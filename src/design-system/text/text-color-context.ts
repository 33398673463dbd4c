import { createContext } from 'react';

/** The default colour of every `Text` below, for surfaces that keep their colour in both themes. */
export const TextColorContext = createContext<string | undefined>(undefined);
