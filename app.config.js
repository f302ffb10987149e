const path = require('node:path');
const {withAppBuildGradle} = require('expo/config-plugins');

/** Settings of the Android build, as environment variables. */
const {GOOGLE_SERVICES_FILE, VERSION_CODE, SIGNING_KEY_FILE} = process.env;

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

/** What `app.json` says, and what differs from build to build. */
module.exports = ({config}) => {
  if (SIGNING_KEY_FILE && !VERSION_CODE) {
    throw new Error('A release needs a VERSION_CODE above the last one, or phones refuse the update');
  }
  return {
    ...config,
    android: {
      ...config.android,
      versionCode: Number(VERSION_CODE || 1),
      // Without the file the app is built as well, and gets no push messages.
      ...(GOOGLE_SERVICES_FILE && {googleServicesFile: GOOGLE_SERVICES_FILE}),
    },
    plugins: [...config.plugins, ...(SIGNING_KEY_FILE ? [withReleaseKey] : [])],
  };
};
