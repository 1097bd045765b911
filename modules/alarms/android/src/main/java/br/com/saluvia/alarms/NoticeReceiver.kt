package br.com.saluvia.alarms

import android.content.Context
import android.content.Intent
import android.util.Log
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.triggers.DateTrigger
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.interfaces.PresentationDelegate

/**
 * How many notices of earlier doses stay in the phone's list. They stay there until they are tapped, and once an
 * application has 50 notices, in some versions of Android 25, the phone silently drops each new one.
 */
private const val EARLIER_DOSES = 15

/** Gets all events of the notices' library in place of the library's own receiver: see the manifest. */
open class NoticeReceiver : NotificationsService() {
  /**
   * Shows the application's own notices at once. The library would ask the JavaScript while the application is in front,
   * and lose the notice of a dose whose alarm has just opened the application: the JavaScript isn't loaded yet.
   */
  override fun onReceiveNotification(context: Context, intent: Intent) {
    val notice: Notification = intent.getParcelableExtra(NOTIFICATION_KEY)!!
    if (notice.notificationRequest.trigger !is DateTrigger) return super.onReceiveNotification(context, intent)
    val list = getPresentationDelegate(context)
    try {
      removeOldDoses(list)
    } catch (failure: Exception) {
      Log.w("NoticeReceiver", "Couldn't remove old notices", failure)
    }
    list.presentNotification(notice, null)
  }

  private fun removeOldDoses(list: PresentationDelegate) {
    val old = list.getAllPresentedNotifications().filter(::isDose).sortedBy { it.originDate }.dropLast(EARLIER_DOSES)
    if (old.isNotEmpty()) list.dismissNotifications(old.map { it.notificationRequest.identifier })
  }

  /** Whether a notice reminds of a dose, maybe for the second time. Those of bookings name no medicine. */
  private fun isDose(notice: Notification): Boolean {
    val request = notice.notificationRequest
    return request.trigger is DateTrigger && request.content.body?.has("medicine_id") == true
  }
}
