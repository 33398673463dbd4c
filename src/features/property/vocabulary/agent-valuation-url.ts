import { QUARVO_AGENT_VALUATION_PATH, QUARVO_MY_HOME_URL } from '@/config';

/** The web page on which an owner picks agents to value a home. It has to be opened with credentials. */
export const getAgentValuationUrl = (uprn: string) =>
  `${QUARVO_MY_HOME_URL}${uprn}${QUARVO_AGENT_VALUATION_PATH}`;
