import { ConsentToPermissionIds } from '@/config';

/** Only the first of a channel's permission ids says whether it is on. */
export function mapPermissionsToConsent(ids: readonly string[] | null | undefined) {
  return {
    emailNotification: ids?.includes(ConsentToPermissionIds.email[0]) ?? false,
    pushNotification: ids?.includes(ConsentToPermissionIds.push[0]) ?? false,
  };
}
