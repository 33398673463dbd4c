import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'journeys',
  outputDir: '../../.cache/phone/results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  // Long enough for a machine that builds something else meanwhile.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  webServer: {
    command: 'npx tsx demo/main.ts',
    cwd: '../..',
    env: { PORT: '0', HOST: '' },
    wait: { stdout: /localhost:(?<demo_port>\d+)/ },
  },
});
