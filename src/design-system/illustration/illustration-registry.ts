import type { Drawing } from '@/design-system/icon';

import { Account, Alert, MessageSent, Success } from './scenes/account-scenes';
import { CheckDetails, CompareHomes, NewEstimate } from './scenes/estimate-scenes';
import { FrontDoor, Home, Houses, MyHome, MyHomeOnboarding, NoResults, Saved } from './scenes/home-scenes';
import { Equity, HousePrices } from './scenes/money-scenes';

export const illustrationRegistry = {
  accountIllustration: Account,
  alertIllustration: Alert,
  equityEmptyStateIllustration: Equity,
  estimateCheckDetails: CheckDetails,
  estimateCompareHomes: CompareHomes,
  estimateResult: NewEstimate,
  frontDoorIllustration: FrontDoor,
  homeIllustration: Home,
  housePricesIllustration: HousePrices,
  housesIllustration: Houses,
  myHomeIllustration: MyHome,
  myHomeOnboardingIllustration: MyHomeOnboarding,
  noResults: NoResults,
  passwordResetSuccess: MessageSent,
  savedIllustration: Saved,
  successIllustration: Success,
} satisfies Record<string, Drawing>;

export type IllustrationName = keyof typeof illustrationRegistry;
