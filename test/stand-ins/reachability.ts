// Silent until `test/reachability.ts` speaks for it.
jest.mock('@/platform/system/network-status/watch-reachability', () => ({ watchReachability: jest.fn() }));
