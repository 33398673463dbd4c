import { createElement, useEffect, useState, type ComponentProps, type FunctionComponent } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { logger } from '@/utils/logger';

import { BUNDLED_COMPONENTS } from './bundled-components';
import type { LATE_COMPONENTS } from './late-components';
import { LoadFailure } from './load-failure';

type LateComponents = typeof LATE_COMPONENTS;

type PropsOf<Name extends keyof LateComponents> = ComponentProps<ReturnType<LateComponents[Name]>>;

let components: LateComponents | undefined = BUNDLED_COMPONENTS;

/** Fetches the code that start-up does without, and answers whether it is there. Never rejects. */
export async function loadLateCode(): Promise<boolean> {
  try {
    components ??= (await import('./late-components')).LATE_COMPONENTS;
    return true;
  } catch (error) {
    logger.warning('The app’s further screens could not be loaded', { error });
    return false;
  }
}

/** The `getComponent` of a screen or sheet whose code may still be on its way when it is opened. */
export function late<Name extends keyof LateComponents>(name: Name): () => FunctionComponent<PropsOf<Name>> {
  function Late(props: object) {
    const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>(components ? 'ready' : 'loading');

    useEffect(() => {
      if (status === 'loading') void loadLateCode().then((loaded) => setStatus(loaded ? 'ready' : 'failed'));
    }, [status]);

    if (components) return createElement(components[name]() as FunctionComponent, props);
    return (
      <View style={styles.waiting}>
        {status === 'failed' ? <LoadFailure onRetry={() => setStatus('loading')} /> : <LoadingSpinner />}
      </View>
    );
  }
  return () => Late as FunctionComponent<PropsOf<Name>>;
}

const styles = StyleSheet.create((theme) => ({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: theme.colors.graphicBackgroundDefault },
}));
