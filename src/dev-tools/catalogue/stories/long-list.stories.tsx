/*
 * Shows a link that opens the long list as a screen of its own, using the navigation container's
 * ref taken from context.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';

import { NavLink } from '@/design-system/nav-link';

import { defineStories } from '../define-stories';

function LongListLink() {
  // The navigation that previews are given leads nowhere.
  const navigation = use(NavigationContainerRefContext);
  // The context is undefined outside a navigation container, and a press then does nothing.
  return (
    <NavLink label="200 rows with pictures and buttons" onPress={() => navigation?.navigate('Long List')} />
  );
}

export const longList = defineStories({
  title: 'Long List',
  component: LongListLink,
  args: {},
  stories: { Recycling: {} },
});
