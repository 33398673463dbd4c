/*
 * Shows the app's version under a logo, and opens a modal with the anonymous id once the logo has
 * been pressed often enough. The press count lives in the hook, and this component holds just
 * whether the modal is open. Screen readers get the group as one element with the version as its
 * value, so the logo inside is kept out of their reach and out of the tab order.
 */
import { useState } from 'react';

import { APP_ENVIRONMENT, branch } from '@/config';
import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { APP_INFO } from '@/platform/system/device';

import { getVersionNumber } from '../get-version-number';
import { useRepeatedPress } from '../use-repeated-press';
import { AnonymousIdModal } from './anonymous-id-modal';

/** Support asks users for this gesture, to find their device in analytics and crash reports. */
const PRESSES_TO_SHOW_ID = 10;

export function VersionCopy() {
  const [showsId, setShowsId] = useState(false);
  // Closing the modal doesn't reset the count: it opens at press 10, and again at press 20.
  const pressLogo = useRepeatedPress(PRESSES_TO_SHOW_ID, () => setShowsId(true));
  const version = getVersionNumber(APP_ENVIRONMENT, APP_INFO, branch.branch);

  return (
    <>
      <Column
        accessible
        testID="account-screen-version"
        role="group"
        aria-label="App version"
        accessibilityValue={{ text: version }}
        align="center"
        gap="S200"
      >
        <Pressable
          testID="account-screen-version-logo"
          accessible={false}
          tabIndex={-1}
          feedback="none"
          hitSlop={space.S300}
          onPress={pressLogo}
        >
          <Icon name={APP_ENVIRONMENT === 'production' ? 'production' : 'sandbox'} />
        </Pressable>
        <Text fontGroup="knife" align="center">
          {version}
        </Text>
      </Column>
      {showsId && <AnonymousIdModal onClose={() => setShowsId(false)} />}
    </>
  );
}
