package br.com.saluvia.alarms

import android.app.AlarmManager
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.content.SharedPreferences
import android.net.Uri
import android.os.Build

private const val FLAGS = PendingIntent.FLAG_IMMUTABLE or PendingIntent.FLAG_UPDATE_CURRENT

/** The alarms of doses, written down because the system forgets them when the phone restarts. */
internal object Alarms {
  /** The field of the intent that opens the application for an alarm. */
  const val ID = "alarmID"

  private fun times(context: Context): SharedPreferences =
    context.getSharedPreferences("alarms", Context.MODE_PRIVATE)

  /** The alarms that are due, until their page rings. */
  private fun due(context: Context): SharedPreferences =
    context.getSharedPreferences("dueAlarms", Context.MODE_PRIVATE)

  private fun manager(context: Context) =
    context.getSystemService(Context.ALARM_SERVICE) as AlarmManager

  /** Whether the user lets the application ring at an exact time. */
  fun areAllowed(context: Context) =
    Build.VERSION.SDK_INT < Build.VERSION_CODES.S || manager(context).canScheduleExactAlarms()

  fun set(context: Context, id: String, time: Long) {
    times(context).edit().putLong(id, time).apply()
    // Unlike the other kinds, an alarm clock is on time while the phone sleeps.
    manager(context).setAlarmClock(AlarmManager.AlarmClockInfo(time, opening(context, id)), ringing(context, id))
  }

  fun clear(context: Context, id: String) {
    forget(context, id)
    manager(context).cancel(ringing(context, id))
  }

  fun ring(context: Context, id: String) {
    forget(context, id)
    due(context).edit().putBoolean(id, true).apply()
  }

  fun endRinging(context: Context) = due(context).edit().clear().apply()

  /** The alarm for which an intent opens the application; `null` once it rang, as the system may repeat intents. */
  fun opened(context: Context, intent: Intent?): String? =
    intent?.getStringExtra(ID)?.takeIf { due(context).contains(it) }

  fun forget(context: Context, id: String) = times(context).edit().remove(id).apply()

  /** Sets future alarms again. Missed ones are only forgotten: each has a notice, too, which is shown late. */
  fun restore(context: Context) {
    if (!areAllowed(context)) return
    for ((id, time) in times(context).all) {
      if (time is Long && time > System.currentTimeMillis()) set(context, id, time) else forget(context, id)
    }
  }

  private fun ringing(context: Context, id: String): PendingIntent {
    val intent = Intent(context, AlarmReceiver::class.java).setData(Uri.fromParts("alarm", id, null))
    return PendingIntent.getBroadcast(context, 0, intent, FLAGS)
  }

  fun opening(context: Context, id: String): PendingIntent =
    PendingIntent.getActivity(context, id.hashCode(), openingIntent(context, id), FLAGS)

  fun openingIntent(context: Context, id: String): Intent =
    // Not the launch intent itself: that would bring an open application forward without telling it of the alarm.
    Intent()
      .setComponent(context.packageManager.getLaunchIntentForPackage(context.packageName)?.component)
      .addFlags(Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_SINGLE_TOP)
      .putExtra(ID, id)
}
