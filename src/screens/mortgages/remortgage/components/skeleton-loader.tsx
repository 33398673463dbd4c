import { Row } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';
import { space } from '@/design-system/tokens';

import { QuestionPage } from '../../components/question-page';
import { REMORTGAGE_DATA_SCREEN_TEST_IDS } from '../constants';

/**
 * Uses the same kind of page as a question, with two 60 high blocks in the button area. Neither
 * row's widths add up to 100%: 30% and 65% leave a 5% gap.
 */
export function RemortgageDataScreenSkeletonLoader() {
  return (
    <QuestionPage
      testID={REMORTGAGE_DATA_SCREEN_TEST_IDS.skeleton}
      buttons={
        <>
          <Skeleton width="auto" height={60} />
          <Skeleton width="auto" height={60} />
        </>
      }
    >
      <Row align="center" justify="space-between">
        <Skeleton width="30%" height={100} />
        <Skeleton width="65%" height={50} />
      </Row>
      <Skeleton width="auto" height={space.S200} />
      <Skeleton width="auto" height={60} />
      <Skeleton width="auto" height={space.S200} />
      <Row justify="space-between">
        <Skeleton width="70%" height={50} />
        <Skeleton width="20%" height={50} />
      </Row>
    </QuestionPage>
  );
}
