import { reportToDemo } from '@/platform/vendors/demo-services';

export async function configureGoogleSignIn(): Promise<void> {
  reportToDemo('google-sign-in', 'configure', {});
}
