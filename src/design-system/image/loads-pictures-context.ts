import { createContext } from 'react';

/** Whether the remote pictures below are loaded. Until then they are empty frames. */
export const LoadsPicturesContext = createContext(true);
