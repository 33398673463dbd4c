import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

/** Says that the pins are not those of the search that the bar above names. */
export function SearchFailed({ onRetry }: { onRetry: () => unknown }) {
  return (
    <Row align="center" gap="S300" style={styles.notice}>
      <Text role="alert" fontGroup="fork" style={styles.message}>
        We couldn’t load the homes here.
      </Text>
      <Button variant="outlined" size="small" onPress={() => onRetry()}>
        Try again
      </Button>
    </Row>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  notice: {
    zIndex: 1,
    alignSelf: 'center',
    marginTop: space.S200,
    marginHorizontal: space.S400,
    paddingVertical: space.S200,
    paddingHorizontal: space.S300,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
    boxShadow: `0 1px ${space.S100}px ${colors.palette.blackA3}`,
  },
  message: { flexShrink: 1 },
}));
