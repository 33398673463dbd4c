export { onDemoDelivery, takeLaunchDelivery } from './demo-deliveries';
export { readFromDemo, reportToDemo } from './demo-services';
export { returnToForeground } from './return-to-foreground';
export { showOnDemoPhone } from './show-on-demo-phone';
export { demoNotificationPermission } from './notification-permission';
