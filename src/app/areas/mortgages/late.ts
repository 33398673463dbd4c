export const MORTGAGES_LATE = {
  MortgageCalculatorScreen: () =>
    (require('@/screens/mortgages/calculator') as typeof import('@/screens/mortgages/calculator'))
      .MortgageCalculatorScreen,
  RepaymentCalculatorScreen: () =>
    (require('@/screens/mortgages/repayment') as typeof import('@/screens/mortgages/repayment'))
      .RepaymentCalculatorScreen,
  RemortgageDataCaptureScreen: () =>
    (require('@/screens/mortgages/remortgage') as typeof import('@/screens/mortgages/remortgage'))
      .RemortgageDataCaptureScreen,
  MortgageSituationScreen: () =>
    (require('@/screens/mortgages/situation') as typeof import('@/screens/mortgages/situation'))
      .MortgageSituationScreen,
  MortgageRemindersScreen: () =>
    (require('@/screens/mortgages/reminders') as typeof import('@/screens/mortgages/reminders'))
      .MortgageRemindersScreen,
  DealEndDateScreen: () =>
    (require('@/screens/mortgages/end-date') as typeof import('@/screens/mortgages/end-date'))
      .DealEndDateScreen,
  NuskHandoverScreen: () =>
    (require('@/screens/mortgages/hand-over') as typeof import('@/screens/mortgages/hand-over'))
      .NuskHandoverScreen,
};
