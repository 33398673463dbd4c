import { BackButton, Header } from '@/design-system/header';
import { Screen } from '@/design-system/screen';

import { LongList } from './long-list';

export function LongListScreen() {
  return (
    <Screen constrainWidth safeAreaEdges={['bottom']}>
      <Header title="Long list" LeftActionComponent={<BackButton />} />
      <LongList />
    </Screen>
  );
}
