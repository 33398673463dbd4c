export type GoogleAnswer = { status: 'cancelled' } | { accessToken: string };

export type GoogleClient = {
  configure(): Promise<void>;
  /** Shows the account picker. Rejects when the client is not set up or Play services are missing. */
  signIn(): Promise<GoogleAnswer>;
  hasPreviousSignIn(): boolean;
  signOut(): Promise<void>;
};
