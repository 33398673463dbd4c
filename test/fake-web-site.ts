/** Answers plain GET requests, and leaves GraphQL to the fake API that is in place. Gives the addresses asked for. */
export function fakeWebSite(answer: (url: URL) => Response | Promise<Response>): string[] {
  const addresses: string[] = [];
  const api = globalThis.fetch;
  globalThis.fetch = async (address, init) => {
    if (init?.body) return api(address, init);
    addresses.push(String(address));
    return answer(new URL(String(address)));
  };
  return addresses;
}

/** The response at the end of a chain of redirects. */
export const redirectedTo = (url: string) => Object.defineProperty(new Response(), 'url', { value: url });
