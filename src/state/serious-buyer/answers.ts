type YesOrNo = 'yes' | 'no';

type PurchaseType = 'first-time-buyer' | 'moving-home' | 'second-home' | 'other';

/** Amounts are whole pounds; incomes are for a year. */
type Answers = {
  senderPropertyStatus: string;
  purchaseType: PurchaseType;
  wantsToView: boolean;
  needsToSell: YesOrNo;
  saleStage: 'not-on-market' | 'on-market' | 'offer-accepted';
  intention: 'live-in-it' | 'rent-it-out';
  hasCurrentMortgage: YesOrNo;
  usingMortgage: YesOrNo;
  usingBuyingScheme: YesOrNo;
  proceedTime: 'asap' | 'next-three-months' | 'next-six-months' | 'next-twelve-months' | 'over-twelve-months';
  hasBorrowingEstimate: 'confirmed' | 'estimated' | 'no';
  plansAfterViewing: 'ready-to-go' | 'second-opinion' | 'comparison' | 'early-stages';
  depositAmount: number;
  /** 3 stands for "More than two". */
  numberOfApplicants: 1 | 2 | 3;
  annualIncome: number;
  annualIncomeTwo: number;
  badCredit: YesOrNo;
};

type Scoring = {
  score: number;
  priority: 'P1' | 'P2';
  isAffordable: boolean;
  quarvoBorrowingMin: number;
  quarvoBorrowingMax: number;
};

type OrNull<Fields> = { [Field in keyof Fields]: Fields[Field] | null };

export type ScoringResult = OrNull<Scoring>;
export type NuskSBFormState = OrNull<Answers & Scoring>;

export const initialNuskSBFormState: NuskSBFormState = {
  senderPropertyStatus: null,
  purchaseType: null,
  wantsToView: null,
  needsToSell: null,
  saleStage: null,
  intention: null,
  hasCurrentMortgage: null,
  usingMortgage: null,
  usingBuyingScheme: null,
  proceedTime: null,
  hasBorrowingEstimate: null,
  plansAfterViewing: null,
  depositAmount: null,
  numberOfApplicants: null,
  annualIncome: null,
  annualIncomeTwo: null,
  badCredit: null,
  score: null,
  priority: null,
  isAffordable: null,
  quarvoBorrowingMin: null,
  quarvoBorrowingMax: null,
};

export function mapSenderPropertyStatusToPurchaseType(status: string | null): PurchaseType {
  switch (status) {
    case 'first_time_buyer':
    case 'first-time-buyer':
      return 'first-time-buyer';
    case 'property_to_sell':
    case 'home-mover':
      return 'moving-home';
    case 'second_home':
      return 'second-home';
    default:
      return 'other';
  }
}
