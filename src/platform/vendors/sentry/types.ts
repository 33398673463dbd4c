/*
 * Describes the crash reporter that the native and the browser client both implement, using only
 * the event fields the app's filters need.
 */
import type { ComponentType } from 'react';

export type CrashEvent = { message?: string; exception?: { values?: { type?: string; value?: string }[] } };

export type Breadcrumb = { category?: string; data?: Record<string, unknown> };

export type Filters = {
  /**
   * Generic, so that a filter hands back the full event it was given, including fields
   * `CrashEvent` leaves out. Null discards the event; a breadcrumb can be altered but not
   * discarded.
   */
  beforeSend<Event extends CrashEvent>(event: Event): Event | null;
  beforeBreadcrumb<Crumb extends Breadcrumb>(breadcrumb: Crumb): Crumb;
};

export type CrashUser = { id?: string | number; [field: string]: unknown };

export type SentryClient = {
  init: (filters: Filters) => void;
  wrap: (Root: ComponentType) => ComponentType;
  registerNavigationContainer: (navigationRef: unknown) => void;
  captureException: (error: unknown, extra?: Record<string, unknown>) => void;
  captureFeedback: (feedback: { message: string; tags: Record<string, string | undefined> }) => void;
  setUser: (user: CrashUser) => void;
  setContext: (name: string, context: Record<string, unknown>) => void;
};
