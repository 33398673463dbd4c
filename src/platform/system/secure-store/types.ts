/** A few small secrets, guarded by the system's keystore. */
export type SecureStore = {
  getItem: (name: string) => Promise<string | null>;
  setItem: (name: string, value: string) => Promise<void>;
};
