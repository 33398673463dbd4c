import { useDesignModeSafe } from '@/design-system/inspection';

export function useDesignMode() {
  const designMode = useDesignModeSafe();
  if (!designMode) throw new Error('useDesignMode must be used within DesignModeProvider');
  return designMode;
}
