package br.com.saluvia.alarms

import android.content.Context
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.triggers.DateTrigger
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoSchedulingDelegate

/** What is older was no dose of this night. */
private const val LONGEST_DELAY_MS = 12 * 3_600_000L

/**
 * Shows what was due while the phone was off, or on and locked since its restart: until it is unlocked nobody hears of
 * that. The library forgets such notices, but it hears of the restart after us (its receiver's priority is lower).
 */
internal fun showMissedNotices(context: Context) {
  val now = System.currentTimeMillis()
  for (request in ExpoSchedulingDelegate(context).getAllScheduledNotifications()) {
    val time = (request.trigger as? DateTrigger)?.timestamp ?: continue
    if (time in now - LONGEST_DELAY_MS..now) NotificationsService.receive(context, Notification(request))
  }
}
