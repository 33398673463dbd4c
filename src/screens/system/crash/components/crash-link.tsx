import { StandaloneLink } from '@/design-system/link';

import { styles } from '../styles';

export function CrashLink({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <StandaloneLink onPress={onPress} style={styles.link}>
      {children}
    </StandaloneLink>
  );
}
