import type { ExpoConfig } from "expo/config";
import { withMainApplication } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

const CREATION = "    super.onCreate()\n";
const CHANGE = `    // When a line breaks before the answer, OkHttp sends the same request again by itself, though the server may be at work
    // on it: a payment would be made twice. It leaves that to the app where a body can be written only once.
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val request = chain.request()
        val writtenOnce = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        chain.proceed(request.newBuilder().method(request.method, writtenOnce).build())
      }
    }
`;

/** On Android, a request that changes something is sent once, and the app hears when its answer is lost. */
export default function withRequestsOnce(config: ExpoConfig): ExpoConfig {
  return withMainApplication(config, (android) => {
    android.modResults.contents = insertBefore(CREATION, CHANGE, android.modResults.contents);
    return android;
  });
}
