// Reached only by tests that give the build a messaging key; the others spy on `messagingClient`.
jest.mock('@iterable/react-native-sdk', () => ({
  IterableConfig: class {},
  IterableLogLevel: { error: 3 },
  Iterable: {
    initialize: jest.fn(async () => true),
    setEmail: jest.fn(),
    getLastPushPayload: jest.fn(async () => null),
  },
}));
