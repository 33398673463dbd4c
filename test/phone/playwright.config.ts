import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'journeys',
  outputDir: '../../.cache/phone/results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  timeout: 90_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  webServer: {
    command: 'npx tsx demo/main.ts',
    cwd: '../..',
    env: { PORT: '0' },
    wait: { stdout: /localhost:(?<demo_port>\d+)/ },
  },
});
