import type { MarketGroup } from './market-group';

/** Shown on one line, with the second part highlighted. */
type HeadingParts = { first_part: string; second_part: string; third_part?: string };

/** The months that are left of the deal, the current one included. */
export function getProgressStep({ marketStatus, endDateInformation }: MarketGroup): number {
  if (marketStatus === 'in_market_group_3') return 1;
  const months = endDateInformation?.monthsTillEndDate;
  return months === undefined ? 0 : months + 1;
}

export function getHeading(group: MarketGroup): HeadingParts {
  switch (group.marketStatus) {
    case 'in_market_group_1':
    case 'in_market_group_2':
      return group.endDateInformation?.monthsTillEndDate === 1
        ? { first_part: 'Your mortgage deal ends ', second_part: 'next month' }
        : {
            first_part: "It's ",
            second_part: `${getProgressStep(group)} `,
            third_part: 'months until your mortgage deal ends',
          };
    case 'in_market_group_3':
      return { first_part: 'Your mortgage deal ends ', second_part: 'this month' };
    case 'in_market_group_4':
      return { first_part: 'Your previous mortgage deal ', second_part: 'has ended' };
    case 'in_market_group_5':
      return { first_part: "Are you paying more on a pricey 'follow on' rate?", second_part: '' };
    case 'out_of_market':
      return { first_part: '', second_part: '' };
  }
}
