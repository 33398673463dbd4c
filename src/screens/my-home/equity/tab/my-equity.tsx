import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

import { SectionCard } from '../../components/section-card';
import { formatEquityAmount, getEquityPercentage } from '../figures';
import { CardAmount, CardLink, CardTitle } from './card-parts';

const SUBTITLE = 'Estimated equity';
const EQUITY_COPY = " of your home's value";
const COMPARE_MORTGAGE_DEALS_CTA = 'Compare matched deals';
const WORK_OUT_EQUITY_CTA = 'Work out my equity';
const EDIT_CTA = 'Edit';
const EQUITY_ACCESSIBILITY_HINT = 'navigates to my home equity screen';
const MORTGAGE_ACCESSIBILITY_HINT = 'navigates to Nusk Mortgages introduction';

type Props = {
  calculatedEquity: number;
  estimatedPrice: number;
  handleCompareDealsTap: () => void;
  handleEditTap: () => void;
};

export function MyEquity({ calculatedEquity, estimatedPrice, handleCompareDealsTap, handleEditTap }: Props) {
  const hasEquity = calculatedEquity > 0;
  const editLink = { accessibilityHint: EQUITY_ACCESSIBILITY_HINT, onPress: handleEditTap };

  return (
    <SectionCard variant="outlined" testID="my-equity">
      <Column gap="S100">
        <CardTitle title={SUBTITLE}>
          {hasEquity && (
            <CardLink {...editLink} accessibilityLabel="Edit equity">
              {EDIT_CTA}
            </CardLink>
          )}
        </CardTitle>
        <CardAmount amount={hasEquity ? formatEquityAmount(calculatedEquity) : undefined} />
        {hasEquity && (
          <Text>
            <Text fontFamily="bodySemiBold">{`${getEquityPercentage(calculatedEquity, estimatedPrice)}%`}</Text>
            {EQUITY_COPY}
          </Text>
        )}
      </Column>
      {hasEquity ? (
        <CardLink accessibilityHint={MORTGAGE_ACCESSIBILITY_HINT} onPress={handleCompareDealsTap}>
          {COMPARE_MORTGAGE_DEALS_CTA}
        </CardLink>
      ) : (
        <CardLink {...editLink}>{WORK_OUT_EQUITY_CTA}</CardLink>
      )}
    </SectionCard>
  );
}
