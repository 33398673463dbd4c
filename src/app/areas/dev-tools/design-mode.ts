import type { ComponentType, PropsWithChildren } from 'react';

/** The design inspector around the app. The setting is read in place, so that no release build holds it. */
export const DesignMode: ComponentType<PropsWithChildren> =
  __DEV__ || process.env.EXPO_PUBLIC_DEMO === '1'
    ? (require('@/dev-tools/design-mode') as typeof import('@/dev-tools/design-mode')).DesignModeProvider
    : ({ children }) => children;
