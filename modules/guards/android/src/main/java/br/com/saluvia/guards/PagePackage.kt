package br.com.saluvia.guards

import androidx.webkit.WebViewCompat
import androidx.webkit.WebViewFeature
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewPackage
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** `react-native.config.js` puts this class in the place of the web view's own package. */
class PagePackage : RNCWebViewPackage() {
  override fun createViewManagers(context: ReactApplicationContext): List<ViewManager<*, *>> = listOf(PageManager())
}

/**
 * Runs the injected script before the page's own scripts, and in its frames, too. The library alone runs it once the
 * page has begun: too late to keep camera and microphone from it.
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
