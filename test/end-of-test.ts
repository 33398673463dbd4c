import { cleanupAsync, configure } from '@testing-library/react-native/pure';

// A busy machine needs longer than the library's one second.
configure({ asyncUtilTimeout: 5000 });

/** The library's own clean-up waits a moment first, in which the app would go on drawing outside `act`. */
afterEach(cleanupAsync);
