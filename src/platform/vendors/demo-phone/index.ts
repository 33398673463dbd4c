// What a phone itself would do, played in the browser. It needs a page, so only `.web` files may import it.
export { onDemoDelivery, takeLaunchDelivery } from './demo-deliveries';
export { demoNotificationPermission } from './notification-permission';
export { phoneStore } from './phone-store';
export { returnToForeground } from './return-to-foreground';
export { showOnDemoPhone } from './show-on-demo-phone';
