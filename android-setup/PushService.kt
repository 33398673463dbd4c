import com.google.firebase.messaging.RemoteMessage
import com.iterable.iterableapi.IterableFirebaseMessagingService
import io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService

class PushService : ReactNativeFirebaseMessagingService() {
  override fun onMessageReceived(message: RemoteMessage) {
    if (!IterableFirebaseMessagingService.handleMessageReceived(this, message)) super.onMessageReceived(message)
  }

  override fun onNewToken(token: String) {
    super.onNewToken(token)
    IterableFirebaseMessagingService.handleTokenRefresh()
  }
}
