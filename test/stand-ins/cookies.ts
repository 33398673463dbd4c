jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { setFromResponse: jest.fn(async () => true), flush: jest.fn(async () => undefined) },
}));
