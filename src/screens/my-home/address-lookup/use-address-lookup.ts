import { useApolloClient } from '@apollo/client/react';
import { parse } from 'postcode';
import { useRef, useState } from 'react';

import { ERROR_MESSAGE } from '@/config';
import { UPRN_PROPERTIES_IN_POSTCODE_QUERY, type AddressesByPostcodeQuery } from '@/graphql';
import { compact } from '@/utils/list';

type Listed = NonNullable<AddressesByPostcodeQuery['addressesByPostcode']>['addresses'][number];
export type Address = NonNullable<Listed> & { uprn: string };

type Outcome = { isLoading?: boolean; addresses?: Address[]; error?: string };

const canBeTracked = (address: NonNullable<Listed>): address is Address => Boolean(address.uprn);

function toErrorText(error: unknown): string {
  const isUnknownPostcode = error instanceof Error && error.message === 'Not Found';
  return isUnknownPostcode ? ERROR_MESSAGE.POSTCODE_INVALID : ERROR_MESSAGE.SOMETHING_WENT_WRONG;
}

/** An outcome belongs to the text that was looked up: typing drops it, also one that is still on its way. */
export function useAddressLookup(onFound: () => void) {
  const client = useApolloClient();
  const [text, setText] = useState('');
  const [outcome, setOutcome] = useState<Outcome>({});
  const running = useRef<symbol>(undefined);
  const { postcode } = parse(text.trim());

  function changeText(typed: string) {
    if (typed === text) return;
    running.current = undefined;
    setText(typed);
    setOutcome({});
  }

  async function fetchOutcome(variables: { postcode: string }): Promise<Outcome> {
    try {
      const { data } = await client.query({ query: UPRN_PROPERTIES_IN_POSTCODE_QUERY, variables });
      const found = data?.addressesByPostcode;
      return found ? { addresses: compact(found.addresses).filter(canBeTracked) } : {};
    } catch (error) {
      return { error: toErrorText(error) };
    }
  }

  async function lookUp() {
    if (!postcode || running.current) return;
    const run = (running.current = Symbol());
    setOutcome({ isLoading: true });

    const answer = await fetchOutcome({ postcode });
    if (running.current !== run) return;
    running.current = undefined;
    setOutcome(answer);
    if (answer.addresses) onFound();
  }

  const error = text !== '' && !postcode ? ERROR_MESSAGE.POSTCODE_INVALID : outcome.error;
  return { ...outcome, error, text, changeText, lookUp };
}
