import type { OnDesktopInput } from './types';

export const onDesktopInput: OnDesktopInput = () => ({});
