import * as lateComponents from './late-components';

/** Android has one bundle, so no screen there waits for its code. */
export const BUNDLED_COMPONENTS: typeof lateComponents | undefined = lateComponents;
