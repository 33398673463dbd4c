import type { ReactNode } from 'react';

export type BlurredProps = { children: ReactNode; isDark: boolean; testID?: string };
