import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';
import { isViewableRelationship } from '@/features/listing/model';
import { TrackedPropertyRelationship } from '@/graphql';

type Props = { relationship: TrackedPropertyRelationship | null; testID: string };

/** Nothing for someone who only watches the property. */
export function PropertyRelationshipTag({ relationship, testID }: Props) {
  if (!relationship || !isViewableRelationship(relationship)) return null;

  const variant = relationship === TrackedPropertyRelationship.Homeowner ? 'new' : 'filled';
  return <Pill testID={testID} label={relationship} variant={variant} style={styles.tag} />;
}

const styles = StyleSheet.create(({ borderWidths, colors }) => ({
  tag: { borderWidth: borderWidths[100], borderColor: colors.graphicBuyingLight },
}));
