package br.com.saluvia.guards

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import okhttp3.ConnectionPool

/** The build finds this class because its name ends in "Package". */
class GuardPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) {
        val connections = ConnectionPool()
        NetworkingModule.setCustomClientBuilder(CustomClientBuilder { client ->
          client.connectionPool(connections).addInterceptor(SendOnce(connections))
        })
      }
    })
}
