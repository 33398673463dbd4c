import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { logger } from '@/utils/logger';

export function useAccessibility() {
  const [isScreenReaderEnabled, setIsScreenReaderEnabled] = useState(false);

  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsScreenReaderEnabled, logger.captureException);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsScreenReaderEnabled);
    return () => subscription.remove();
  }, []);

  return { isScreenReaderEnabled };
}
