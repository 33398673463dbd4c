import { takeLaunchDelivery } from '@/platform/vendors/demo-phone';

export async function getInstallReferrer(): Promise<string> {
  return takeLaunchDelivery('install')?.referrer ?? '';
}
