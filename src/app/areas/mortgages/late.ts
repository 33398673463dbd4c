export { MortgageCalculatorScreen } from '@/screens/mortgages/calculator';
export { DealEndDateScreen } from '@/screens/mortgages/end-date';
export { NuskHandoverScreen } from '@/screens/mortgages/hand-over';
export { MortgageRemindersScreen } from '@/screens/mortgages/reminders';
export { RemortgageDataCaptureScreen } from '@/screens/mortgages/remortgage';
export { RepaymentCalculatorScreen } from '@/screens/mortgages/repayment';
export { MortgageSituationScreen } from '@/screens/mortgages/situation';
