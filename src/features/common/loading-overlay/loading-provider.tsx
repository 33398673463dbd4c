import { createContext, use, type ReactNode } from 'react';

import { setLoading } from './set-loading';

const loading = { setLoading };

const LoadingContext = createContext<typeof loading | undefined>(undefined);

export function LoadingProvider({ children }: { children: ReactNode }) {
  return <LoadingContext value={loading}>{children}</LoadingContext>;
}

/** Puts a full-screen spinner over the app, and takes it away again. */
export function useLoading(): typeof loading {
  const context = use(LoadingContext);
  if (!context) throw new Error('useLoading must be used within a LoadingProvider');
  return context;
}
