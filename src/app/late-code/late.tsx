import { createElement, useEffect, useState, type ComponentProps, type FunctionComponent } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';
import { provideLateModules, type LateModules } from '@/utils/late-modules';
import { logger } from '@/utils/logger';

import { BUNDLED_COMPONENTS } from './bundled-components';
import type * as lateComponents from './late-components';
import { LoadFailure } from './load-failure';

type LateComponents = typeof lateComponents;

type ComponentName = Exclude<keyof LateComponents, keyof LateModules>;
type PropsOf<Name extends ComponentName> = ComponentProps<LateComponents[Name]>;

const FIRST_SCREEN_MS = 1000;

let components: LateComponents | undefined = BUNDLED_COMPONENTS;

/** Fetches the code that start-up does without. */
async function loadLateCode(): Promise<void> {
  if (components) return;
  components = await import('./late-components');
}

provideLateModules({ getModules: () => components, load: loadLateCode });

let isScheduled = false;

/** Loads the late code before a press needs it, without slowing the first screen and its pictures. */
export function loadLateCodeWhenIdle(): void {
  if (components || isScheduled) return;
  isScheduled = true;
  const load = () =>
    void loadLateCode().catch((error: unknown) =>
      logger.warning('The app’s further screens could not be loaded', { error }),
    );
  setTimeout(
    () => ('requestIdleCallback' in globalThis ? requestIdleCallback(load) : load()),
    FIRST_SCREEN_MS,
  );
}

/** The `getComponent` of a screen or sheet whose code may still be on its way when it is opened. */
export function late<Name extends ComponentName>(name: Name): () => FunctionComponent<PropsOf<Name>> {
  function Late(props: object) {
    const [status, setStatus] = useState<'loading' | 'ready' | Error>(components ? 'ready' : 'loading');

    useEffect(() => {
      if (status === 'loading') loadLateCode().then(() => setStatus('ready'), setStatus);
    }, [status]);

    if (components) return createElement(components[name] as FunctionComponent, props);
    return (
      <View style={styles.waiting}>
        {status instanceof Error ? (
          <LoadFailure error={status} onRetry={() => setStatus('loading')} />
        ) : (
          <LoadingSpinner />
        )}
      </View>
    );
  }
  return () => Late as FunctionComponent<PropsOf<Name>>;
}

const styles = StyleSheet.create((theme) => ({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: theme.colors.graphicBackgroundDefault },
}));
