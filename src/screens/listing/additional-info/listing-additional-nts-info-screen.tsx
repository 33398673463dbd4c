import { AccordionList } from '@/design-system/accordion';
import { Text } from '@/design-system/text';
import { HtmlContent } from '@/features/common/html-content';
import type { SCREEN, ScreenProps } from '@/navigation';
import { compact } from '@/utils/list';

import { ListPage } from '../list-page';

export function ListingAdditionalNtsInfoScreen({
  route,
}: ScreenProps<typeof SCREEN.LISTING_ADDITIONAL_INFO>) {
  const items = compact(route.params.additionalNtsInfo)
    .filter(({ title, value, description }) => title && value && description)
    .map(({ title, value, description }) => ({
      header: (
        <Text>
          <Text fontFamily="bodySemiBold">{`${title}: `}</Text>
          {value}
        </Text>
      ),
      expandedContent: <HtmlContent htmlContent={description} compact />,
    }));

  return (
    <ListPage>
      <AccordionList items={items} />
    </ListPage>
  );
}
