export type ApiRequest = {
  operationName: string;
  query: string;
  variables: Record<string, unknown>;
  headers: Headers;
  signal: AbortSignal | null | undefined;
};

export function jsonResponse(body: unknown, { status = 200, headers = {} } = {}): Response {
  return new Response(JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json', ...headers },
  });
}

/** Answers the real client's GraphQL requests in place of the server, and gives the list of those sent. */
export function fakeApi(answer: (request: ApiRequest) => Response | Promise<Response>): ApiRequest[] {
  const requests: ApiRequest[] = [];
  globalThis.fetch = async (_url: unknown, init?: RequestInit) => {
    const request = {
      ...JSON.parse(String(init?.body)),
      headers: new Headers(init?.headers),
      signal: init?.signal,
    };
    requests.push(request);
    return answer(request);
  };
  return requests;
}
