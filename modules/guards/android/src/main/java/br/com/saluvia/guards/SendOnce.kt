package br.com.saluvia.guards

import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** Timeouts of requests that can be repeated without harm: `reading` in `src/services/clients.ts` sets 30 s. */
private val READING_NS = 1..TimeUnit.SECONDS.toNanos(30)

/**
 * Keeps the network library from repeating a request by itself when the connection breaks before the response. The
 * service would make a change, such as a payment, twice, and the application would hear of one.
 */
internal class SendOnce(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || chain.call().timeout().timeoutNanos() in READING_NS) return chain.proceed(request)
    // Opens a new connection: the service may have closed an idle one, and a request that fails there isn't repeated.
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
