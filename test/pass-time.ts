import { act } from '@testing-library/react-native';

/** Moves the fake clock on, and lets whatever that wakes be drawn. */
export const passTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
