import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { Column } from '@/design-system/layout';
import { TypeOfEnquiry } from '@/graphql';

import { BrokerBanner } from '../components/broker-banner';
import { NextButton, RadioGroup } from '../components/step-pieces';
import { getPlanTaxonomy, INTENT_EVENT_LABEL, trackFormStep, URGENCY_EVENT_LABEL } from '../events';
import { intentItems, urgencyItems, type AgentValuationFormValues } from '../form';

export function StepYourPlan({ onNext }: { onNext: () => void }) {
  const { control, setValue } = useFormContext<AgentValuationFormValues>();
  const [intent, urgency, outcode, uprn] = useWatch({
    control,
    name: ['intent', 'urgency', 'outcode', 'uprn'],
  });
  const [hasGivenIntent, setHasGivenIntent] = useState(false);
  const plan = { intent, outcode, uprn };
  const isCurious = intent === TypeOfEnquiry.Curious;

  function handleNext() {
    if (isCurious) {
      setValue('urgency', '');
      onNext();
    } else if (hasGivenIntent) {
      if (urgency) trackFormStep(URGENCY_EVENT_LABEL[urgency], getPlanTaxonomy(plan));
      onNext();
    } else {
      trackFormStep(INTENT_EVENT_LABEL[intent], getPlanTaxonomy(plan));
      setHasGivenIntent(true);
    }
  }

  return (
    <Column gap="S400">
      <RadioGroup name="intent" label="What would you like to do?" items={intentItems} />
      {hasGivenIntent && !isCurious && (
        <RadioGroup name="urgency" label="When would you like to?" items={urgencyItems} />
      )}
      {intent === TypeOfEnquiry.Remortgage && <BrokerBanner {...plan} />}
      <NextButton onPress={handleNext} />
    </Column>
  );
}
