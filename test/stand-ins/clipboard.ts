jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
