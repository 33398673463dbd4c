import { Column } from '@/design-system/layout';
import { useFetchUser } from '@/services/current-user';

import { AccountScreenHeader } from './account-screen-header';
import { Feedback } from './feedback';
import { Menu } from './menu';
import { SignOutButton } from './sign-out-button';
import { SkeletonLoader } from './skeleton-loader';
import { VersionCopy } from './version-copy';

export function AccountView() {
  const { userResponse, loading, refetch } = useFetchUser();
  const user = userResponse?.user;

  if (loading && !user) return <SkeletonLoader />;

  return (
    <Column gap="M100" paddingHorizontal="S400" paddingVertical="S500">
      <AccountScreenHeader user={user} onRetry={refetch} />
      <Menu user={user} onRetry={refetch} />
      <SignOutButton />
      <Feedback />
      <VersionCopy />
    </Column>
  );
}
