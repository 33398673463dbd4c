import {
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react';
import { FormProvider, type FieldValues, type UseFormReturn } from 'react-hook-form';

import { useBack } from '@/platform/system/back-button';
import { useLatest } from '@/utils/hooks';

import { useStoredForm, type StoredFormOptions } from './use-stored-form';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

type FlowRoutes = Record<string, { step?: string } | undefined>;

type QuestionSet = {
  currentStep: string;
  /** A step that was taken before is returned to: the history is cut back to it. */
  transitionTo: (step: string) => void;
  goBack: () => void;
  /** Deletes the stored answers, and stores no later ones. */
  clearPersistedForm: () => void;
};

const QuestionSetContext = createContext<QuestionSet | null>(null);

export function useQuestionSet(): QuestionSet {
  const questionSet = use(QuestionSetContext);
  if (!questionSet) throw new Error('useQuestionSet must be used within a QuestionSetProvider');
  return questionSet;
}

type Props<Values extends FieldValues> = StoredFormOptions<Values> & {
  initialStep: string;
  onGoBack?: (leftStep: string, form: UseFormReturn<Values>) => void;
  children: ReactNode;
};

/** Runs a flow of questions on one screen. Its answers outlast a closed app, but not the leaving of the screen. */
export function QuestionSetProvider<Values extends FieldValues>({
  initialStep,
  onGoBack,
  children,
  ...formOptions
}: Props<Values>) {
  const navigation = useNavigation<NavigationProp<FlowRoutes>>();
  const { params } = useRoute<RouteProp<FlowRoutes>>();
  const isFocused = useIsFocused();
  const { form, clearPersistedForm } = useStoredForm(formOptions);

  // The steps taken, from the first to the current one.
  const [history, setHistory] = useState([params?.step ?? initialStep]);
  // A press on back may arrive before a change of step has been rendered.
  const latestHistory = useRef(history);
  const currentStep = history.at(-1) ?? initialStep;

  function changeHistory(steps: string[]) {
    latestHistory.current = steps;
    setHistory(steps);
  }

  function transitionTo(step: string) {
    const steps = latestHistory.current;
    changeHistory(steps.includes(step) ? steps.slice(0, steps.indexOf(step) + 1) : [...steps, step]);
  }

  function goBack() {
    const steps = latestHistory.current;
    const leftStep = steps.at(-1);
    if (leftStep === undefined || steps.length === 1) return;
    onGoBack?.(leftStep, form);
    changeHistory(steps.slice(0, -1));
  }

  useEffect(() => navigation.setParams({ step: currentStep }), [navigation, currentStep]);

  // The browser's back reaches the navigator as a reset, which must not be refused: it is taken here instead.
  useBack(isFocused && history.length > 1, goBack);

  const latest = useLatest({ goBack, clearPersistedForm });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isBack = BACK_ACTIONS.includes(event.data.action.type) && navigation.isFocused();
        if (isBack && latestHistory.current.length > 1) {
          event.preventDefault();
          latest.current.goBack();
        } else {
          latest.current.clearPersistedForm();
        }
      }),
    [navigation, latest],
  );

  return (
    <QuestionSetContext value={{ currentStep, transitionTo, goBack, clearPersistedForm }}>
      <FormProvider {...form}>{children}</FormProvider>
    </QuestionSetContext>
  );
}
