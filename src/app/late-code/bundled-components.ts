import { LATE_COMPONENTS } from './late-components';

/** Android has one bundle, so no screen there waits for its code. */
export const BUNDLED_COMPONENTS: typeof LATE_COMPONENTS | undefined = LATE_COMPONENTS;
