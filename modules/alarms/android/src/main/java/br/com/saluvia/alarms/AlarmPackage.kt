package br.com.saluvia.alarms

import android.app.Activity
import android.content.Context
import android.os.Build
import android.os.Bundle
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** The build finds this class because its name ends in "Package". */
class AlarmPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(object : ReactActivityLifecycleListener {
      override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
        if (Alarms.opened(activity, activity.intent) != null) showWhenLocked(activity, true)
      }
    })
}

/** Only the alarm may be seen without unlocking the phone. */
internal fun showWhenLocked(activity: Activity, isShown: Boolean) {
  if (Build.VERSION.SDK_INT < Build.VERSION_CODES.O_MR1) return
  activity.setShowWhenLocked(isShown)
  activity.setTurnScreenOn(isShown)
}
