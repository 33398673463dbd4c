import { StepTransition } from '@/design-system/step-transition';
import type { HomeDetailsFragment } from '@/graphql';
import { SCREEN, useAppNavigation } from '@/navigation';
import { useShownEvent } from '@/services/analytics';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { ProgressBar, useQuestionSet } from '../question-set';
import { toStepShown, trackAddProperty } from './events';
import { CHANGE_ESTIMATE_STEPS as STEPS, STEP_PROGRESS } from './flow';
import { AgentValuationAmountStep } from './steps/agent-valuation-amount-step';
import { AgentValuationStep } from './steps/agent-valuation-step';
import { PropertyAttributesStep } from './steps/property-attributes-step';
import { PropertySubtypeStep } from './steps/property-subtype-step';
import { PropertyTypeStep } from './steps/property-type-step';
import { SimilarPropertiesReviewStep } from './steps/similar-properties-review-step';
import { SimilarPropertiesSelectionStep } from './steps/similar-properties-selection-step';

export function ChangeEstimateQuestionController({ home }: { home: HomeDetailsFragment }) {
  const { uprn } = home;
  const navigation = useAppNavigation();
  const { currentStep, transitionTo, goBack } = useQuestionSet();
  const asksForAgentValuation = useIsFlagOn(AmplitudeFlag.CHANGE_ESTIMATE_AGENT_VAL);

  useShownEvent(toStepShown(currentStep), currentStep);

  function leaveRooms() {
    transitionTo(asksForAgentValuation ? STEPS.AGENT_VALUATION : STEPS.SIMILAR_PROPERTIES_SELECTION);
  }

  function finish(estimateTypeCreated: 'agent' | 'personalised') {
    navigation.navigate(SCREEN.ESTIMATE_PREFERENCE, { uprn, fromChangeEstimate: true, estimateTypeCreated });
  }

  function addProperty() {
    trackAddProperty();
    transitionTo(STEPS.SIMILAR_PROPERTIES_SELECTION);
  }

  function renderStep() {
    switch (currentStep) {
      case STEPS.PROPERTY_TYPE:
        return <PropertyTypeStep onAnswer={() => transitionTo(STEPS.PROPERTY_SUBTYPE)} />;
      case STEPS.PROPERTY_SUBTYPE:
        return <PropertySubtypeStep onAnswer={() => transitionTo(STEPS.PROPERTY_ATTRIBUTES)} />;
      case STEPS.PROPERTY_ATTRIBUTES:
        return (
          <PropertyAttributesStep
            home={home}
            onSaved={leaveRooms}
            onRestart={() => transitionTo(STEPS.PROPERTY_TYPE)}
          />
        );
      case STEPS.AGENT_VALUATION:
        return (
          <AgentValuationStep
            onAnswer={(answer) =>
              transitionTo(
                answer === 'yes' ? STEPS.AGENT_VALUATION_AMOUNT : STEPS.SIMILAR_PROPERTIES_SELECTION,
              )
            }
          />
        );
      case STEPS.AGENT_VALUATION_AMOUNT:
        return <AgentValuationAmountStep uprn={uprn} onSaved={() => finish('agent')} />;
      case STEPS.SIMILAR_PROPERTIES_SELECTION:
        return (
          <SimilarPropertiesSelectionStep
            uprn={uprn}
            onBack={goBack}
            onComplete={() => transitionTo(STEPS.SIMILAR_PROPERTIES_REVIEW)}
          />
        );
      case STEPS.SIMILAR_PROPERTIES_REVIEW:
        return (
          <SimilarPropertiesReviewStep
            uprn={uprn}
            onAddProperty={addProperty}
            onSaved={() => finish('personalised')}
          />
        );
      default:
        return null;
    }
  }

  return (
    <>
      <ProgressBar currentStep={currentStep} stepToProgressPercentage={STEP_PROGRESS} />
      <StepTransition fill step={currentStep}>
        {renderStep()}
      </StepTransition>
    </>
  );
}
