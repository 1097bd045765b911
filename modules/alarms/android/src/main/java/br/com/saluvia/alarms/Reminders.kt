package br.com.saluvia.alarms

import android.content.Context
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.triggers.DateTrigger
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoSchedulingDelegate

/** How late a missed notice may still be shown: long enough for a phone that restarts at night. */
private const val LONGEST_DELAY_MS = 12 * 3_600_000L

/**
 * Sets alarms and notices again, those of bookings too: the system forgets them when the phone restarts, or the user
 * ends the application by force. Shows missed notices late: applications learn of a restart only once the phone is
 * unlocked. The notices' library also sets notices again, but drops missed ones. It does so after this function, since
 * its receiver has a lower priority.
 */
internal fun restoreReminders(context: Context) {
  Alarms.restore(context)
  val notices = ExpoSchedulingDelegate(context)
  val now = System.currentTimeMillis()
  for (request in notices.getAllScheduledNotifications()) {
    val time = (request.trigger as? DateTrigger)?.timestamp ?: continue
    if (time in now - LONGEST_DELAY_MS..now) NotificationsService.receive(context, Notification(request))
  }
  notices.setupScheduledNotifications()
}
