package br.com.saluvia.alarms

import android.content.Context
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.triggers.DateTrigger
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoSchedulingDelegate

/** What is older was no dose of this night. */
private const val LONGEST_DELAY_MS = 12 * 3_600_000L

/**
 * Sets alarms and notices again, those of bookings too: the system forgets them when the phone restarts, or the user
 * ends the application by force. What was due meanwhile is told late: until a restarted phone is unlocked, nobody hears
 * of the restart. The notices' library does a part of it, but drops what was due; it hears of a restart after us, since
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
