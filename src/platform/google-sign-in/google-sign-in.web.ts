import { reportToDemo } from '@/platform/demo-services';

export async function configureGoogleSignIn(): Promise<void> {
  reportToDemo('google-sign-in', 'configure', {});
}
