/** Looks in the generated native projects for what stops a build, an upload to a store or a guest, and no other test sees. */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import path from "node:path";

import { root, StepFailed } from "./steps.mjs";

/** Of the build that is generated for the check. */
export const BUILD_NUMBER = "812";

const MAIN_ACTIVITY = "android/app/src/main/java/example/zelmor/app/MainActivity.kt";
const APP_DELEGATE = "ios/Zelmor/AppDelegate.swift";

const EXPECTED = {
  "android/app/src/main/AndroidManifest.xml": [
    // The attribution kit's library has rules of its own, and two pairs can't be merged.
    'tools:replace="android:fullBackupContent,android:dataExtractionRules"',
    // For what guests save on old phones; newer ones need no permission for it.
    '"android.permission.WRITE_EXTERNAL_STORAGE" android:maxSdkVersion=',
    '<data android:scheme="tel"/>',
    '<data android:scheme="mailto"/>',
    '"expo.modules.notifications.default_notification_icon" android:resource="@drawable/notification_icon"',
    // The icon has an activity of its own, and notifications find the app's by this.
    '<activity android:name=".IconActivity"',
    '"android.intent.category.INFO"',
  ],
  "android/app/src/main/res/xml/backup_rules.xml": ['path="none"'],
  "android/app/src/main/res/xml/data_extraction_rules.xml": ['path="none"'],
  "android/app/src/main/res/values/braze.xml": ["@drawable/notification_icon"],
  "android/app/src/main/java/example/zelmor/app/MainApplication.kt": [
    "AppCompatDelegate.MODE_NIGHT_NO",
    'startsWith("com.adyen.") || reactHost.currentReactContext',
    // Without these, a line that has died fails every later request.
    ".pingInterval(15",
    ".connectTimeout(6",
  ],
  [MAIN_ACTIVITY]: [
    // What the checkout vendor's plugin writes at the end of the file belongs to the activity before this one.
    "setClass(this, MainActivity::class.java))\n    finish()\n  }\n}\n",
    'startsWith("zelmor://adyen", ignoreCase = true))\n      AdyenCheckout.handleIntent(intent)\n',
  ],
  "android/gradle.properties": ["org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m"],
  "android/app/build.gradle": [`versionCode ${BUILD_NUMBER}\n`],
  "ios/Zelmor/Info.plist": [
    `<string>${BUILD_NUMBER}</string>`,
    // Without it an app that was built with Xcode 27 ends as it starts.
    "<key>UIApplicationSceneManifest</key>",
    // Tells the engagement kit which notification has started the app. `plugins/withTappedNotification.ts` says until when.
    "<key>UISceneDelegateClassName</key>\n            <string>AppSceneDelegate</string>",
    "<key>LSApplicationQueriesSchemes</key>\n    <array>\n      <string>tel</string>",
    // Without them the app ends where a guest saves a payment code or takes a photo for a web page.
    ...["PhotoLibraryAdd", "Camera", "Microphone"].map((what) => `<key>NS${what}UsageDescription</key>`),
  ],
  [APP_DELEGATE]: [
    "@objc(AppSceneDelegate)\nclass AppSceneDelegate: ExpoAppSceneDelegate {",
    'address.hasPrefix("adyencheckout://") {\n      RedirectComponent.applicationDidOpen(from: url)\n    }\n    return super',
  ],
  "ios/Zelmor/Zelmor.entitlements": ["<key>aps-environment</key>\n    <string>production</string>"],
};

export function checkNativeProjects(folder) {
  const read = (file) => {
    const whole = path.join(folder, file);
    return existsSync(whole) ? readFileSync(whole, "utf8") : "";
  };
  const complaints = Object.entries(EXPECTED).flatMap(([file, texts]) =>
    texts.filter((text) => !read(file).includes(text)).map((text) => `${file} lacks ${text}`),
  );
  // Apple's reviewers would look for the question, which the app doesn't ask.
  if (read("ios/Zelmor/Info.plist").includes("NSUserTracking")) {
    complaints.push("ios/Zelmor/Info.plist declares tracking");
  }
  // The vendor's own plugin writes calls without a condition.
  for (const [file, call] of [
    [MAIN_ACTIVITY, "AdyenCheckout.handleIntent"],
    [APP_DELEGATE, "RedirectComponent"],
  ]) {
    if (read(file).split(call).length > 2) {
      complaints.push(`${file} tells the checkout vendor's kit of every link`);
    }
  }
  const usageTexts = read("ios/Zelmor/Info.plist").match(/NS\w+UsageDescription/g) ?? [];
  for (const entry of readdirSync(path.join(folder, "ios/Zelmor/Supporting"))) {
    if (!entry.endsWith(".lproj")) continue;
    const file = `ios/Zelmor/Supporting/${entry}/InfoPlist.strings`;
    const missing = usageTexts.filter((name) => !read(file).includes(`${name} = `));
    complaints.push(...missing.map((name) => `${file} lacks ${name}`));
  }
  const staticPods = JSON.parse(JSON.parse(read("ios/Podfile.properties.json"))["ios.forceStaticLinking"]);
  const pods = findPods();
  for (const name of staticPods) {
    if (!pods.has(name)) complaints.push(`forceStaticLinking: no pod is named ${name}`);
  }
  for (const [name, text] of pods) {
    // Expo finds by itself those that name the core.
    const isFound = /React-Core|install_modules_dependencies/.test(text);
    if (/dependency ['"]React['"]/.test(text) && !isFound && !staticPods.includes(name)) {
      complaints.push(`forceStaticLinking lacks ${name}, which reads React's headers`);
    }
  }
  if (complaints.length > 0) throw new StepFailed(complaints.join("\n"));
}

/** The text of each kit's podspec, by the pod's name. */
function findPods() {
  const { dependencies } = JSON.parse(readFileSync(path.join(root, "package.json"), "utf8"));
  const files = Object.keys(dependencies).flatMap((name) => {
    const folder = path.join(root, "node_modules", name);
    return readdirSync(folder).map((file) => path.join(folder, file));
  });
  return new Map(
    files
      .filter((file) => file.endsWith(".podspec"))
      .map((file) => [path.basename(file, ".podspec"), readFileSync(file, "utf8")]),
  );
}
