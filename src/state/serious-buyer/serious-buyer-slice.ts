import { createAction, createReducer } from '@reduxjs/toolkit';

import { isBoolean, isNumber, isText, NO_STEPS, optional, type SlicePersistence } from '@/state/persistence';
import type { RootState } from '@/state/store';
import { StorageKeys } from '@/storage';

import {
  initialNuskSBFormState,
  mapSenderPropertyStatusToPurchaseType,
  type NuskSBFormState,
  type ScoringResult,
} from './answers';

/** Starts the questions afresh from what a sent lead said. */
export const initFromLeadData = createAction(
  'seriousBuyer/INIT_FROM_LEAD_DATA',
  (senderPropertyStatus: string | null, wantsToView: boolean | null) => ({
    payload: { senderPropertyStatus, wantsToView },
  }),
);

const answerGiven = createAction<Partial<NuskSBFormState>>('seriousBuyer/SET_ANSWER');

export function setAnswer<Field extends keyof NuskSBFormState>(field: Field, value: NuskSBFormState[Field]) {
  return answerGiven({ [field]: value });
}

export const setScoringResult = createAction<ScoringResult>('seriousBuyer/SET_SCORING_RESULT');

export const seriousBuyerReducer = createReducer(initialNuskSBFormState, (builder) => {
  builder
    .addCase(initFromLeadData, (_, { payload }) => {
      const purchaseType = mapSenderPropertyStatusToPurchaseType(payload.senderPropertyStatus);
      // First-time buyers are not asked these two, but the answers count towards their score.
      const preset = purchaseType === 'first-time-buyer' ? 'no' : null;
      return {
        ...initialNuskSBFormState,
        ...payload,
        purchaseType,
        needsToSell: preset,
        hasCurrentMortgage: preset,
      };
    })
    .addCase(answerGiven, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setScoringResult, (state, { payload }) => {
      const { score, priority, isAffordable, quarvoBorrowingMin, quarvoBorrowingMax } = payload;
      return { ...state, score, priority, isAffordable, quarvoBorrowingMin, quarvoBorrowingMax };
    });
});

export const selectSeriousBuyer = (state: RootState) => state.seriousBuyer;

const text = optional(isText);
const number = optional(isNumber);
const flag = optional(isBoolean);

export const seriousBuyerPersistence: SlicePersistence<NuskSBFormState> = {
  key: StorageKeys.NUSK_SERIOUS_BUYER,
  migrations: NO_STEPS,
  fields: {
    senderPropertyStatus: text,
    purchaseType: text,
    wantsToView: flag,
    needsToSell: text,
    saleStage: text,
    intention: text,
    hasCurrentMortgage: text,
    usingMortgage: text,
    usingBuyingScheme: text,
    proceedTime: text,
    hasBorrowingEstimate: text,
    plansAfterViewing: text,
    depositAmount: number,
    numberOfApplicants: number,
    annualIncome: number,
    annualIncomeTwo: number,
    badCredit: text,
    score: number,
    priority: text,
    isAffordable: flag,
    quarvoBorrowingMin: number,
    quarvoBorrowingMax: number,
  },
};
