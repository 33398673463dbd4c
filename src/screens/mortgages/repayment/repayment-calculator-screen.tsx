/*
 * Ties the repayment calculator together. The form starts from the route's figures, and each
 * change is watched, cleaned and turned into a repayment during render, so the results are derived
 * and never held in state. They appear after the first press of the button and then follow the
 * fields and the slider. Storing is separate: it happens on a valid press and at the end of a
 * slide, and each time the opener is told through its callback.
 */
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import type { ScrollView } from 'react-native';

import { useSubmit } from '@/design-system/form-text-input';
import { Column } from '@/design-system/layout';
import { space } from '@/design-system/tokens';
import {
  calculateTotalRepaid,
  isValidNumber,
  toRepaymentData,
  writeRepaymentData,
} from '@/features/property/mortgage';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { useLastUserId } from '@/services/current-user';

import { CardPage } from '../components/card-page';
import { CalculatorHeading } from './components/calculator-heading';
import { MonthlyRepaymentPanel } from './components/monthly-repayment-panel';
import { NuskHandoverPanel } from './components/nusk-handover-panel';
import { RemortgagePanel } from './components/remortgage-panel';
import { RepaymentForm } from './components/repayment-form';
import { getSeedValues, toFigures, type FormValues } from './form-values';
import { EVENT_CATEGORY, useWaysOut } from './use-ways-out';

/** Lets the results be laid out, without which the page is too short to scroll. */
const SCROLL_DELAY_MS = 100;

export function RepaymentCalculatorScreen({
  route: { params },
}: ScreenProps<typeof SCREEN.REPAYMENT_CALCULATOR>) {
  const { uprn, onRepaymentCalculatorClose } = params;
  const { onMortgageOptionsTap, onLinkTap } = useWaysOut(uprn);
  const page = useRef<ScrollView>(null);
  // A ref, since the height is needed only when scrolling and a new one should not cause a render.
  const formHeight = useRef(0);

  // The figures stay this user's if the session ends meanwhile.
  const userId = useLastUserId();
  // Read once on mount; later changes to the params do not overwrite what the user has entered.
  const [seeds] = useState(() => getSeedValues(params));
  // A field hides its message while it has the focus, so an invalid one is not given it.
  const form = useForm({ defaultValues: seeds, mode: 'all', shouldFocusError: false });
  // Seeds fill in for any field the watch does not return. "£250,000" becomes "250000" and "250k"
  // becomes NaN, while the form itself keeps the typed text.
  const values = toFigures({ ...seeds, ...useWatch({ control: form.control }) });
  const { mortgageAmount, interestRate, loanTerm } = values;

  const monthlyRepayment = toRepaymentData(values).calculatedMonthlyRepayment;
  // isSubmitted stays true after a failed press, so mending the last invalid field brings up the
  // results. A repayment of 0 is shown, but NaN fails the comparison.
  const showsResults =
    form.formState.isSubmitted && Object.values(values).every(isValidNumber) && monthlyRepayment >= 0;

  // Serves the dropdown and the slider alike. It changes the form and so the results, but stores
  // nothing.
  const onTermChange = (years: number) => form.setValue('loanTerm', years);

  // The write comes first, so that the new figures are in place when the opener is told.
  function store(figures: FormValues) {
    writeRepaymentData(uprn, figures, userId);
    onRepaymentCalculatorClose();
  }

  // Gets the text as typed, hence the cleaning before it is stored and tracked. The event belongs
  // to the button; the slider calls store directly, with the final term passed in rather than
  // taken from the last render.
  function onSubmit(typed: FormValues) {
    const figures = toFigures(typed);
    store(figures);
    trackEvent({
      eventName: 'Module Interaction',
      eventCategory: EVENT_CATEGORY,
      eventAction: 'calculate',
      eventLabel: [figures.homeValue, figures.mortgageAmount, figures.interestRate, figures.loanTerm].join(
        '|',
      ),
    });
    // The results begin below the form, one gap further down. The page is looked up when the timer
    // fires, and the optional call covers a screen that has been left by then.
    setTimeout(
      () => page.current?.scrollTo({ y: formHeight.current + space.S500, animated: true }),
      SCROLL_DELAY_MS,
    );
  }

  const onCalculatePress = useSubmit(form, onSubmit);

  return (
    <CardPage ref={page} background="brandPrimaryT5">
      <Column
        gap="S500"
        onLayout={({ nativeEvent }) => {
          // Measured on each layout, because messages, the typical rate and an open dropdown can
          // change the form's height.
          formHeight.current = nativeEvent.layout.height;
        }}
      >
        <CalculatorHeading />
        <RepaymentForm
          control={form.control}
          values={values}
          onTermChange={onTermChange}
          onLinkTap={onLinkTap}
          onCalculatePress={onCalculatePress}
        />
      </Column>
      {showsResults && (
        <>
          <MonthlyRepaymentPanel
            monthlyRepaymentValue={monthlyRepayment}
            totalRepaid={calculateTotalRepaid(mortgageAmount, interestRate, monthlyRepayment, loanTerm)}
            mortgageAmount={mortgageAmount}
            interestRate={interestRate}
            loanTerm={loanTerm}
            onSliderChange={onTermChange}
            onSlidingComplete={(years) => store({ ...values, loanTerm: years })}
            onMortgageOptionsTap={onMortgageOptionsTap}
          />
          <RemortgagePanel onPress={onMortgageOptionsTap} />
          <NuskHandoverPanel onPress={onMortgageOptionsTap} />
        </>
      )}
    </CardPage>
  );
}
