/*
 * Shows two collapsible sections of company names, whose contents follow from one fetch.
 * `useFetchPartners` gives an item for each section with a status of its own, and `PartnerNames`
 * turns that status into the names, a placeholder or an apology. The headers do not depend on the
 * status, so both sections stand there from the first render.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { MARKETING_PARTNERS_ENTRY_ID, NEW_HOMES_DEVELOPERS_ENTRY_ID } from '@/config';
import { AccordionList } from '@/design-system/accordion';
import { UnorderedList } from '@/design-system/list';
import { Separator } from '@/design-system/separator';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';

import { useFetchPartners, type PartnerItem } from './use-fetch-partners';

const PARTNER_LIST_SKELETON_TEST_ID = 'partner-list-skeleton';

/** Names the companies that a marketing consent covers. */
export function PartnerList() {
  // Both parameters are plain strings, so swapped ids would compile and put each list under the
  // other's header.
  const partners = useFetchPartners(NEW_HOMES_DEVELOPERS_ENTRY_ID, MARKETING_PARTNERS_ENTRY_ID);

  return (
    <View>
      <AccordionList
        items={partners.map((item) => ({
          header: <Text>{item.header}</Text>,
          expandedContent: <PartnerNames item={item} />,
        }))}
      />
      <Separator />
    </View>
  );
}

function PartnerNames({ item }: { item: PartnerItem }) {
  // `data` exists on the success variant alone, so this check has to come before it is read.
  if (item.status === 'success') return <UnorderedList items={item.data} keyName={item.keyName} />;
  if (item.status === 'loading') return <PartnerListSkeleton />;
  return <Text>Sorry, something went wrong when fetching our list of marketing partners.</Text>;
}

function PartnerListSkeleton() {
  return (
    <View testID={PARTNER_LIST_SKELETON_TEST_ID} style={styles.skeleton}>
      {[0, 1, 2].map((line) => (
        <Skeleton key={line} width="auto" height={20} style={styles.line} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  skeleton: { width: 270 },
  line: { marginBottom: space.S200 },
}));
