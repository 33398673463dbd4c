import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { BackButton, useHeader } from '@/design-system/header';
import { Row } from '@/design-system/layout';
import { StepIndicator } from '@/design-system/progress';
import { Screen } from '@/design-system/screen';
import { showFirstError } from '@/design-system/shown-errors';
import { StepTransition } from '@/design-system/step-transition';
import { useSave } from '@/features/common/saving';
import { getShownAttributes } from '@/features/property/model';
import { EDIT_ATTRIBUTES_TAXONOMY as taxonomy } from '@/features/property/vocabulary';
import { HOME_DETAILS_QUERY } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useBack } from '@/platform/system/back-button';
import { trackEvent } from '@/services/analytics';
import { useHome, useKeptHome } from '@/services/property';
import { DynamicStorageKeys, removeItem } from '@/storage';
import { logger } from '@/utils/logger';

import { toRoomChanges } from '../attributes/room-dropdowns';
import { getFlowId } from '../change-estimate/flow';
import { NotLoaded } from '../components/states';
import { PAGE_WIDTH, StepPage } from '../components/step-page';
import { saveAttributes, toStoredType } from '../requests';
import { getInitialFormState, type FormState } from './form';
import { EditAttributesFinalStep } from './steps/edit-attributes-final-step';
import { EditAttributesInfoScreen } from './steps/edit-attributes-info-screen';
import { EditAttributesIntentCaptureScreen } from './steps/edit-attributes-intent-capture-screen';
import { EditAttributesScreen } from './steps/edit-attributes-screen';
import {
  STEP_EDIT_ATTRIBUTES,
  STEP_FINAL_SUBMISSION,
  STEP_INITIAL_SCREEN,
  STEP_INTENT_CAPTURE,
  useJourney,
} from './use-journey';

const INTERACTION = { eventLabel: 'edit_attributes', eventCategory: 'Module Interaction', taxonomy };

async function submit(uprn: string, changes: Partial<FormState>): Promise<void> {
  const { reason, reasonUpdatingNow, sellIntent } = changes;
  const propertyType = changes.propertyType && toStoredType(changes.propertyType);
  try {
    const details = { ...toRoomChanges(changes), propertyType };
    await saveAttributes(uprn, details, { reason, reasonUpdatingNow, sellIntent });
  } catch (error) {
    trackEvent({ eventName: 'Edit Attributes Failure', ...INTERACTION, uprn });
    throw error;
  }
  // Counts left behind by an unfinished estimate would win over these the next time it is opened.
  removeItem(DynamicStorageKeys.questionSetForm(getFlowId(uprn)));
  trackEvent({
    eventName: 'Edit Attributes Success',
    eventAction: 'success',
    eventCategory: 'edit_attributes',
    eventLabel: 'save_user_submitted_attributes_success',
    uprn,
    taxonomy,
  });
}

export function EditAttributesScreenJourney({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.EDIT_ATTRIBUTES_SCREEN>) {
  const { uprn } = route.params;
  const { home: loadedHome, loading, refetch } = useHome(HOME_DETAILS_QUERY, uprn);
  const home = useKeptHome(loadedHome, uprn);
  const { step, setStep, checkStep, attributeError, changes, form } = useJourney(
    getInitialFormState(home && getShownAttributes(home)),
  );
  const isFirst = step === STEP_INITIAL_SCREEN;
  const isLast = step === STEP_FINAL_SUBMISSION;

  const close = () => navigation.goBack();

  const { save, isSaving: isSubmitting } = useSave(
    async () => {
      await submit(uprn, changes);
      logger.info('Property details updated', { uprn });
    },
    {
      next: close,
      successToast: { when: 'always', type: 'info', heading: 'Property details updated' },
    },
  );

  function handleNextPress() {
    if (!checkStep()) showFirstError();
    else if (isLast) save();
    else setStep(step + 1);
  }

  function handleBackPress() {
    if (isFirst) close();
    else setStep(step - 1);
  }
  useBack(useIsFocused() && !isFirst, handleBackPress);

  function exit() {
    trackEvent({ eventName: 'Exit Edit Attributes', ...INTERACTION, eventAction: 'click', uprn });
    close();
  }

  useHeader({
    hideBackButton: true,
    RightActionComponent: (
      <BackButton
        testID="home-values-lookup-screen-back-button"
        icon="close"
        accessibilityLabel="Close"
        onPress={exit}
      />
    ),
  });

  if (!home) {
    return (
      <Screen safeAreaEdges={['bottom']}>
        <NotLoaded loading={loading} onRetry={refetch} />
      </Screen>
    );
  }

  const footer = (
    <>
      {step === STEP_EDIT_ATTRIBUTES && (
        <ErrorLine message={attributeError} fontGroup="ladle" align="center" />
      )}
      <Row gap="S300">
        <Button
          testID="back-button"
          variant="outlined"
          accessibilityLabel="Go back"
          accessibilityHint="Navigates to the previous screen"
          onPress={handleBackPress}
          style={styles.button}
        >
          {isFirst ? 'Cancel' : 'Back'}
        </Button>
        <Button
          testID="next-button"
          accessibilityLabel="Go forwards"
          accessibilityHint="Navigates to the next screen"
          loading={isSubmitting}
          onPress={handleNextPress}
          style={styles.button}
        >
          {isFirst ? 'Get started' : isLast ? 'Save changes' : 'Continue'}
        </Button>
      </Row>
    </>
  );

  return (
    <Screen safeAreaEdges={['bottom']}>
      {!isFirst && (
        <View style={styles.indicator}>
          <StepIndicator numberOfSteps={STEP_FINAL_SUBMISSION} currentStep={step - 1} />
        </View>
      )}
      <StepTransition fill step={String(step)}>
        <StepPage footer={footer}>
          {isFirst && <EditAttributesInfoScreen />}
          {step === STEP_EDIT_ATTRIBUTES && <EditAttributesScreen {...form} />}
          {step === STEP_INTENT_CAPTURE && <EditAttributesIntentCaptureScreen {...form} />}
          {isLast && <EditAttributesFinalStep {...form} />}
        </StepPage>
      </StepTransition>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  indicator: { width: '100%', maxWidth: PAGE_WIDTH, alignSelf: 'center', paddingHorizontal: space.S200 },
  button: { flex: 1 },
}));
