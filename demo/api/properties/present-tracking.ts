import type { HomeNotes, TrackedHome } from '../../world/accounts';

const EMAIL_PERMISSION_IDS = ['1', '2'];
const PUSH_PERMISSION_IDS = ['3', '4'];

export function presentEquity({ finances, mortgage }: HomeNotes) {
  if (!finances && !mortgage) return null;
  return {
    ...finances,
    ...mortgage,
    calculatedEquity:
      finances && finances.estimatedPrice - finances.outstandingMortgage - finances.securedLoan,
  };
}

export function presentTracking(tracked: TrackedHome | undefined, notes: HomeNotes) {
  const ids = [
    ...(tracked?.emailAlerts ? EMAIL_PERMISSION_IDS : []),
    ...(tracked?.pushAlerts ? PUSH_PERMISSION_IDS : []),
  ];
  return {
    isTracked: tracked !== undefined,
    relationship: tracked?.relationship,
    permissions: { hasPermissions: ids.length > 0, ids },
    equity: presentEquity(notes),
  };
}
