import { takeLaunchDelivery } from '@/platform/vendors/demo-services';

export async function getInstallReferrer(): Promise<string> {
  return takeLaunchDelivery('install')?.referrer ?? '';
}
