import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { NavLink } from '@/design-system/nav-link';
import { Container } from '@/design-system/screen';
import { openExternalLink } from '@/platform/system/external-link';

type Props = { files: { original: string }[]; onBeforeOpen?: () => void; testID: string };

export function FloorPlanFiles({ files, onBeforeOpen, testID }: Props) {
  function open(url: string) {
    onBeforeOpen?.();
    void openExternalLink({ type: 'url', url });
  }

  return (
    <ScrollView testID={testID}>
      <Container stretch={false} style={styles.list}>
        {files.map(({ original }, index) => (
          <NavLink
            key={index}
            testID={`floorplan-${index}`}
            label={`Floor plan ${index + 1}`}
            icon="floorPlan"
            onPress={() => open(original)}
          />
        ))}
      </Container>
    </ScrollView>
  );
}

const styles = StyleSheet.create((theme) => ({
  list: { paddingHorizontal: theme.space.S400 },
}));
