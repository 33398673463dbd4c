import { NavLink } from '@/design-system/nav-link';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { compact } from '@/utils/list';

import type { ListingSectionProps } from '../../section-props';
import { TitledSection } from '../titled-section';
import { AVAILABLE_INFO, getAvailableAddedInfo } from './available-info';
import { NtsField } from './nts-field';
import { useRowActions } from './use-row-actions';

type Props = Pick<ListingSectionProps, 'listing' | 'featuredType'> & { testID?: string };

export function ListingAddedInfo({ listing, featuredType, testID }: Props) {
  const canReport = useIsFlagOn(AmplitudeFlag.REPORT_LISTING_SCREEN);
  const actions = useRowActions(listing);
  const fields = compact(listing.ntsInfo).filter(({ title, value }) => title && value);

  return (
    <TitledSection testID={testID} title="More information">
      {fields.map((field, index) => (
        <NtsField key={index} field={field} listing={listing} featuredType={featuredType} />
      ))}
      {getAvailableAddedInfo(listing, canReport).map((key) => (
        <NavLink
          key={key}
          testID={`${key}-button`}
          {...AVAILABLE_INFO[key]}
          showNewPill={key === 'report'}
          onPress={actions[key]}
        />
      ))}
    </TitledSection>
  );
}
