import { cleanupAsync } from '@testing-library/react-native/pure';

/** The library's own clean-up waits a moment first, in which the app would go on drawing outside `act`. */
afterEach(cleanupAsync);
