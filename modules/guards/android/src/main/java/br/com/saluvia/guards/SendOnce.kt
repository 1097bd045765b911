package br.com.saluvia.guards

import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** The time that `reading` in `src/services/clients.ts` gives to what can be sent again without harm. */
private val READING_NS = 1..TimeUnit.SECONDS.toNanos(30)

/**
 * When a connection breaks before the answer, the network library sends a request again by itself. The service would
 * then make a change twice, such as a payment, and the application would hear of one.
 */
internal class SendOnce(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || chain.call().timeout().timeoutNanos() in READING_NS) return chain.proceed(request)
    // The service may have closed an idle connection: over that one the request would fail, now that it isn't repeated.
    connections.evictAll()
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }
}

private class OneShot(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
