export type Variant = { value?: string };

export type Exposure = { flag_key: string; variant?: string; experiment_key?: string };

export type ExperimentOptions = {
  fetchTimeoutMillis: number;
  exposureTrackingProvider: { track(exposure: Exposure): Promise<void> };
};

export type ExperimentClient = {
  start(user: { device_id: string; user_properties: Record<string, string> }): Promise<void>;
  variant(flag: string, fallback: string): Variant;
  all(): Record<string, Variant>;
};
