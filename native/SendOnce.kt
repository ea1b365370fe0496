import com.facebook.react.modules.network.CustomClientBuilder
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * Android's HTTP client repeats a call whose connection breaks. The server may have acted by then,
 * and would pay twice: only reading may be repeated.
 */
object SendOnce : CustomClientBuilder, Interceptor {
  // Servers close idle connections after five seconds or more: a payment sent into one is lost.
  private val connections = ConnectionPool(5, 4, TimeUnit.SECONDS)

  override fun apply(builder: OkHttpClient.Builder) {
    builder.connectionPool(connections).addInterceptor(this)
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method == "GET" || request.method == "HEAD") return chain.proceed(request)

    // The client goes by the body, so a call without one gets an empty one.
    val body = OneShot(request.body ?: ByteArray(0).toRequestBody())
    return chain.proceed(request.newBuilder().method(request.method, body).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()
    override fun contentLength() = body.contentLength()
    override fun isOneShot() = true
    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  }
}
