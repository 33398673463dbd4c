import { APPLICATION_ID } from '@/config';
import { showOnDemoPhone } from '@/platform/vendors/demo-phone';

export async function requestStoreReview(): Promise<void> {
  showOnDemoPhone('Asking for a rating in the store', { applicationId: APPLICATION_ID });
}
