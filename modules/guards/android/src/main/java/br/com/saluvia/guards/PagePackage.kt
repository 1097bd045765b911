package br.com.saluvia.guards

import androidx.webkit.WebViewCompat
import androidx.webkit.WebViewFeature
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewPackage
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Takes the place of the web view's own package: `react-native.config.js` says so. */
class PagePackage : RNCWebViewPackage() {
  override fun createViewManagers(context: ReactApplicationContext): List<ViewManager<*, *>> = listOf(PageManager())
}

/**
 * Runs a script before the page's own, and in its frames, too. By itself the library runs it once the page has begun:
 * too late to take anything from it.
 */
class PageManager : RNCWebViewManager() {
  override fun setInjectedJavaScriptBeforeContentLoaded(view: RNCWebViewWrapper, script: String?) {
    if (script != null && WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {
      WebViewCompat.addDocumentStartJavaScript(view.webView, script, setOf("*"))
    } else {
      super.setInjectedJavaScriptBeforeContentLoaded(view, script)
    }
  }
}
