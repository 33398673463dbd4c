import type { ComponentProps } from 'react';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';
import { StandaloneLink } from '@/design-system/link';
import { LoadFailed } from '@/design-system/load-failed';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';
import { LeadNotice } from '@/features/account/consents';
import { MarketingOptOutCheckbox } from '@/features/account/marketing-opt-out';

import type { ValuationAgent } from '../agents';
import { AgentCard } from '../components/agent-card';
import { OOPS } from '../form';
import { useAgents } from '../use-agents';

const NOTICE_TEST_IDS = {
  termsLink: 'step-contact-agents-terms-of-use-link',
  privacyPolicyLink: 'step-contact-agents-privacy-policy-link',
  privacyPolicySecondaryLink: 'step-contact-agents-privacy-policy-link',
};

/** Keeps the page long enough for this step to be scrolled to the top before its cards are there. */
const ROOM_OF_CARDS = { height: 560 };

type Props = {
  /** Missing when the opt-out is not offered. */
  optOut?: ComponentProps<typeof MarketingOptOutCheckbox>;
  isSubmitting: boolean;
  /** Why the details were not sent. */
  failure?: string;
  onSubmit: (agents: ValuationAgent[]) => void;
};

export function StepContactAgents({ optOut, isSubmitting, failure, onSubmit }: Props) {
  const { shown, canFold, showsAll, toggleShowsAll, chosen, storeChoice, toggle, loading, error, refetch } =
    useAgents();

  function submit() {
    // Keeps the preselected agents as the user's choice, so that another try after a failure sends to the same.
    storeChoice(chosen);
    onSubmit(chosen);
  }

  function renderAgents() {
    if (loading) return <LoadingSpinner size="large" style={ROOM_OF_CARDS} />;
    if (error) return <LoadFailed message={OOPS} onRetry={refetch} />;
    if (shown.length === 0)
      return <Text>Unfortunately, we can’t find any agents for your property at the moment.</Text>;

    return shown.map((agent, index) => (
      <AgentCard
        key={agent.branchId}
        testID={`agent-${index}`}
        agent={agent}
        isChosen={chosen.includes(agent)}
        disabled={isSubmitting}
        onToggle={() => toggle(agent)}
      />
    ));
  }

  function getButtonLabel() {
    if (chosen.length === 0) return 'Please select an agent to contact';
    return failure ? 'Retry' : `Send my details to ${chosen.length} agents`;
  }

  return (
    <Column gap="S400">
      {renderAgents()}
      {canFold && (
        <StandaloneLink align="center" onPress={toggleShowsAll}>
          {showsAll ? 'Show fewer agents' : 'Show more agents'}
        </StandaloneLink>
      )}
      <ErrorLine fontGroup="ladle" fontFamily="bodySemiBold" message={failure} />
      <Button
        testID="contact-agents-button"
        disabled={chosen.length === 0}
        loading={isSubmitting}
        onPress={submit}
      >
        {getButtonLabel()}
      </Button>
      {optOut && <MarketingOptOutCheckbox testID="step-contact-agents-soft-opt-in-checkbox" {...optOut} />}
      <LeadNotice testIDs={NOTICE_TEST_IDS} />
    </Column>
  );
}
