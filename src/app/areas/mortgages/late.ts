import { MortgageCalculatorScreen } from '@/screens/mortgages/calculator';
import { DealEndDateScreen } from '@/screens/mortgages/end-date';
import { NuskHandoverScreen } from '@/screens/mortgages/hand-over';
import { MortgageRemindersScreen } from '@/screens/mortgages/reminders';
import { RemortgageDataCaptureScreen } from '@/screens/mortgages/remortgage';
import { RepaymentCalculatorScreen } from '@/screens/mortgages/repayment';
import { MortgageSituationScreen } from '@/screens/mortgages/situation';

export const MORTGAGES_LATE = {
  MortgageCalculatorScreen: () => MortgageCalculatorScreen,
  RepaymentCalculatorScreen: () => RepaymentCalculatorScreen,
  RemortgageDataCaptureScreen: () => RemortgageDataCaptureScreen,
  MortgageSituationScreen: () => MortgageSituationScreen,
  MortgageRemindersScreen: () => MortgageRemindersScreen,
  DealEndDateScreen: () => DealEndDateScreen,
  NuskHandoverScreen: () => NuskHandoverScreen,
};
