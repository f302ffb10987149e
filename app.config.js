const path = require('node:path');
const {withAppBuildGradle, withMainApplication} = require('expo/config-plugins');

/** Settings of the Android build, as environment variables. */
const {GOOGLE_SERVICES_FILE, VERSION_CODE, SIGNING_KEY_FILE, AES_KEY} = process.env;

/** The end of the release build's settings, which Expo signs with the key that every developer has. */
const DEBUG_KEY = /(release \{[^}]*?signingConfig signingConfigs\.)debug/;

/** Signs the release build with the key of the file. Gradle reads its secrets when it builds; they are written nowhere. */
function withReleaseKey(config) {
  return withAppBuildGradle(config, ({modResults, ...rest}) => {
    if (!DEBUG_KEY.test(modResults.contents)) throw new Error('The build script has no place for the key');
    const key = `signingConfigs {
        release {
            storeFile file(${JSON.stringify(path.resolve(SIGNING_KEY_FILE))})
            storePassword System.getenv("SIGNING_KEY_PASSWORD")
            keyAlias System.getenv("SIGNING_KEY_ALIAS")
            keyPassword System.getenv("SIGNING_KEY_PASSWORD")
        }`;
    const contents = modResults.contents
      .replace(DEBUG_KEY, '$1release')
      .replace('signingConfigs {', () => key);
    return {...rest, modResults: {...modResults, contents}};
  });
}

/**
 * When a connection breaks, as between two networks, Android's client sends the call again by itself: one press would
 * take money out twice. What it can read only once it sends once, and the app hears of the failure. These clients get no
 * cache: those for pictures are made here, too, and a cache that several share is damaged.
 */
const SENDS_ONCE = `
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder().addInterceptor { chain ->
        val request = chain.request()
        val once = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        chain.proceed(request.newBuilder().method(request.method, once).build())
      }.build()
    }`;

function withWritesSentOnce(config) {
  return withMainApplication(config, ({modResults, ...rest}) => {
    const begin = 'super.onCreate()';
    if (!modResults.contents.includes(begin)) throw new Error('The app has no place for its http client');
    const contents = modResults.contents.replace(begin, start => start + SENDS_ONCE);
    return {...rest, modResults: {...modResults, contents}};
  });
}

/** What `app.json` says, and what differs from build to build. */
module.exports = ({config}) => {
  if (SIGNING_KEY_FILE && !VERSION_CODE) {
    throw new Error('A release needs a VERSION_CODE above the last one, or phones refuse the update');
  }
  if (SIGNING_KEY_FILE && !AES_KEY) {
    throw new Error('A release needs the AES_KEY of its gateway: that of the samples is known to everybody');
  }
  return {
    ...config,
    android: {
      ...config.android,
      versionCode: Number(VERSION_CODE || 1),
      // Without the file the app is built as well, and gets no push messages.
      ...(GOOGLE_SERVICES_FILE && {googleServicesFile: GOOGLE_SERVICES_FILE}),
    },
    plugins: [...config.plugins, withWritesSentOnce, ...(SIGNING_KEY_FILE ? [withReleaseKey] : [])],
  };
};
