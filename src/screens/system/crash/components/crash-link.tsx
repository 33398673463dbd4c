import { Link } from '@/design-system/link';

import { styles } from '../styles';

export function CrashLink({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Link underline onPress={onPress} style={styles.link}>
      {children}
    </Link>
  );
}
