package br.com.saluvia.alarms

import android.content.Context
import android.content.Intent
import android.media.AudioAttributes
import android.media.MediaPlayer
import android.media.RingtoneManager
import android.net.Uri
import android.os.Build
import android.provider.Settings
import expo.modules.kotlin.Promise
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlin.concurrent.thread

private const val DUE = "APP_OPENED_BY_ALARM"

private val Module.context: Context
  get() = requireNotNull(appContext.reactContext)

private fun Module.openSettings(action: String) = context.startActivity(
  Intent(action, Uri.fromParts("package", context.packageName, null)).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
)

class AppLauncherModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppLauncher")
    Events(DUE)

    Function("setAlarm") { id: String, time: Long -> Alarms.set(context, id, time) }
    Function("clearAlarm") { id: String -> Alarms.clear(context, id) }
    // Runs in a thread of its own: hundreds of reminders would hold up the other modules at a start.
    AsyncFunction("restoreReminders") { promise: Promise ->
      thread {
        try {
          restoreReminders(context)
          promise.resolve()
        } catch (failure: Exception) {
          promise.reject("ERR_REMINDERS", failure.message, failure)
        }
      }
    }
    Function("canSetAlarms") { Alarms.areAllowed(context) }
    Function("openAlarmSettings") {
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) openSettings(Settings.ACTION_REQUEST_SCHEDULE_EXACT_ALARM)
    }

    Function("getLaunchAlarm") { Alarms.opened(context, appContext.currentActivity?.intent) }
    OnNewIntent { intent ->
      if (Alarms.opened(context, intent) != null) {
        appContext.currentActivity?.let { showWhenLocked(it, true) }
        sendEvent(DUE)
      }
    }
  }
}

class DrawOverOtherAppsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DrawOverOtherApps")
    AsyncFunction("checkPermission") { Settings.canDrawOverlays(context) }
    Function("requestPermission") { openSettings(Settings.ACTION_MANAGE_OVERLAY_PERMISSION) }
  }
}

class AlarmSoundManagerModule : Module() {
  private var player: MediaPlayer? = null

  private fun stop() {
    player?.release()
    player = null
  }

  override fun definition() = ModuleDefinition {
    Name("AlarmSoundManager")

    Function("playAlarmSound") {
      stop()
      val sound = AudioAttributes.Builder().setUsage(AudioAttributes.USAGE_ALARM).build()
      player = MediaPlayer().apply {
        setAudioAttributes(sound)
        setDataSource(context, RingtoneManager.getDefaultUri(RingtoneManager.TYPE_ALARM))
        isLooping = true
        prepare()
        start()
      }
      // Ends the notice only now: if the sound above fails, the notice still rings.
      AlarmReceiver.end(context)
    }
    Function("stopAlarmSound") {
      stop()
      AlarmReceiver.end(context)
      appContext.currentActivity?.let { activity -> activity.runOnUiThread { showWhenLocked(activity, false) } }
    }
    OnDestroy { stop() }
  }
}
