package br.com.saluvia.alarms

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.pm.PackageManager
import android.media.AudioAttributes
import android.media.RingtoneManager
import android.provider.Settings
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat

private const val CHANNEL = "alarms"

/** Runs when an alarm is due; and without an alarm after a restart, an update or a new permission for alarms. */
class AlarmReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val id = intent.data?.schemeSpecificPart ?: return restoreReminders(context)
    Alarms.ring(context, id)
    // The notice wakes a locked phone's screen, and rings where nothing else is allowed.
    showNotice(context, id)
    // While another application is in use, the alarm shows only if it opens our own directly.
    if (Settings.canDrawOverlays(context)) context.startActivity(Alarms.openingIntent(context, id))
  }

  private fun showNotice(context: Context, id: String) {
    val sound = AudioAttributes.Builder().setUsage(AudioAttributes.USAGE_ALARM).build()
    val channel = NotificationChannelCompat.Builder(CHANNEL, NotificationManagerCompat.IMPORTANCE_HIGH)
      .setName("Alarmes de medicamentos")
      .setSound(RingtoneManager.getDefaultUri(RingtoneManager.TYPE_ALARM), sound)
      .build()
    val notice = NotificationCompat.Builder(context, CHANNEL)
      .setSmallIcon(icon(context))
      .setContentTitle("Alarme")
      .setContentText("Hora de tomar seu medicamento!")
      .setCategory(NotificationCompat.CATEGORY_ALARM)
      .setPriority(NotificationCompat.PRIORITY_MAX)
      .setContentIntent(Alarms.opening(context, id))
      .setFullScreenIntent(Alarms.opening(context, id), true)
      .setAutoCancel(true)
      .build()
    val notices = NotificationManagerCompat.from(context)
    notices.createNotificationChannel(channel)
    try {
      notices.notify(CHANNEL, 0, notice)
    } catch (refused: SecurityException) {
      // The user allows no notices: the alarm screen alone has to do.
    }
  }

  /** The icon of all notices. The launcher's icon isn't made for notices: it crashes the interface of Android 8.0. */
  private fun icon(context: Context): Int {
    val settings = context.packageManager.getApplicationInfo(context.packageName, PackageManager.GET_META_DATA).metaData
    return settings.getInt("expo.modules.notifications.default_notification_icon")
  }

  companion object {
    /** Ends the notice and its sound, once the alarm's page rings by itself or was stopped. */
    fun end(context: Context) {
      Alarms.endRinging(context)
      NotificationManagerCompat.from(context).cancel(CHANNEL, 0)
    }
  }
}
