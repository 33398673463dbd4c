/*
 * Builds the version text: 2.1 with build 40 gives "Version 2.1 (40)" in production and "v2.1
 * (40)" elsewhere, with a branch line added in sandbox.
 */
import type { AppEnvironment } from '@/config';

export function getVersionNumber(
  environment: AppEnvironment,
  { version, buildNumber }: { version: string; buildNumber: string | number },
  branch: string,
): string {
  const build = `${version} (${buildNumber})`;
  if (environment === 'production') return `Version ${build}`;
  return environment === 'sandbox' ? `v${build}\nBranch: ${branch}` : `v${build}`;
}
