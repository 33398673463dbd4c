import { AuthenticationType } from '@/config';
import {
  NextBestActionEnum,
  NextBestActionUpdateYourSituationTypeEnum as SituationType,
  type NextBestActionsFieldsFragment,
} from '@/graphql';
import { getFirstPropertyWthHomeOwnerRelationship } from '@/services/current-user';

/** What the server would like to ask the user next. */
export type NextBestActions = NextBestActionsFieldsFragment['actions'];

type Facts = {
  nextBestAction: NextBestActions | undefined;
  type: AuthenticationType;
  /** The user is in the middle of adding their home, which no question may interrupt. */
  hasMyHomeOperations: boolean;
};

export function shouldWeShowMarketingPreferences({ nextBestAction = [], type, hasMyHomeOperations }: Facts) {
  if (type !== AuthenticationType.REGISTER || hasMyHomeOperations) return false;
  return nextBestAction.some(
    ({ action }) =>
      action === NextBestActionEnum.AllMarketingConsent ||
      action === NextBestActionEnum.ThirdPartyMarketingConsents,
  );
}

export function shouldWeShowMySituation({ nextBestAction = [], hasMyHomeOperations }: Omit<Facts, 'type'>) {
  if (hasMyHomeOperations) return false;
  return nextBestAction.some(({ action, extraDetails }) => {
    const situation = extraDetails?.updateYourSituationType;
    return (
      action === NextBestActionEnum.UpdateYourSituation &&
      (situation === SituationType.Update || situation === SituationType.NoAnswer)
    );
  });
}

export function shouldShowFirstPartyOptIn({ nextBestAction = [] }: Pick<Facts, 'nextBestAction'>) {
  return nextBestAction.some(({ action }) => action === NextBestActionEnum.AllMarketingConsent);
}

export function getHasMyHomeProperty(items: Parameters<typeof getFirstPropertyWthHomeOwnerRelationship>[0]) {
  return getFirstPropertyWthHomeOwnerRelationship(items) !== undefined;
}
