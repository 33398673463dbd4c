let sessionId: string | null = null;

/** Ties together the events of the latest link. It outlasts the sign-in that a link may ask for. */
export const getDeeplinkSessionId = () => sessionId;

export function setDeeplinkSessionId(id: string | null): void {
  sessionId = id;
}
