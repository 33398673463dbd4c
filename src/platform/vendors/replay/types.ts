import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ReplayTrigger = { sampleRate?: number };

export type ReplayPlugin = {
  /** What matches an analytics event with the recording. */
  getSessionReplayProperties(): Promise<Record<string, unknown>>;
  /** Ends the recording for good. */
  stop(): Promise<void>;
};

export type ReplayClient = {
  /** Starts recording Amplitude's current session. */
  addPlugin(config: { sampleRate: number; enableRemoteConfig: boolean }): Promise<ReplayPlugin>;
  /** Listens to the tag manager until the returned function is called. */
  onTrigger(listener: (trigger: ReplayTrigger) => void): () => void;
};

export type MaskedViewProps = { children: ReactNode; style?: StyleProp<ViewStyle> };
