package br.com.saluvia.alarms

import android.app.Activity
import android.content.Context
import android.content.Intent
import android.os.Build
import android.os.Bundle
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** Found by its name's end, like that of every module. */
class AlarmPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context) =
    listOf(object : ReactActivityLifecycleListener {
      override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
        // A restored activity keeps the intent of an alarm that rang before; so does one opened from the recent apps.
        val isFromRecents = (activity.intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
        if (savedInstanceState != null || isFromRecents) activity.intent?.removeExtra(Alarms.ID)
        if (activity.intent?.hasExtra(Alarms.ID) == true) showWhenLocked(activity, true)
      }
    })
}

/** Only the alarm may be seen without unlocking the phone. */
internal fun showWhenLocked(activity: Activity, isShown: Boolean) {
  if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O_MR1) return
  activity.setShowWhenLocked(isShown)
  activity.setTurnScreenOn(isShown)
}
