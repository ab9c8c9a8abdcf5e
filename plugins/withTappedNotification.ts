import { readFileSync, writeFileSync } from "node:fs";
import path from "node:path";

import type { ExpoConfig } from "expo/config";
import { IOSConfig, withAppDelegate, withDangerousMod, withFinalizedMod } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

const IMPORTS = "import React\n";
const IMPORT = "import UserNotifications\nimport braze_react_native_sdk\n";

const PLACE = "class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {";
const DELEGATE = `/// The engagement kit reads the notification whose tap has started the app from the launch options, which are empty where an
/// app has scenes. The app delegate isn't asked about a scene that comes back, so the scene's own tells it.
@objc(AppSceneDelegate)
class AppSceneDelegate: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    // None, too, has to be told: when the system has made the window anew, the kit would tell the app of the last one again.
    var launchOptions: [AnyHashable: Any]?
    if let response = connectionOptions.notificationResponse {
      launchOptions = [
        UIApplication.LaunchOptionsKey.remoteNotification: response.notification.request.content.userInfo
      ]
    }
    BrazeReactUtils.sharedInstance().populateInitialPayload(fromLaunchOptions: launchOptions)
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }
}

`;

const EXPOS = "<string>EXExpoAppSceneDelegate</string>";
const OURS = "<string>AppSceneDelegate</string>";

/**
 * On iPhones, a tapped notification leads to its screen also when it has started the app. Not needed any more from version 24
 * of @braze/react-native-sdk and 6 of its plugin on.
 */
export default function withTappedNotification(config: ExpoConfig): ExpoConfig {
  const withClass = withAppDelegate(config, (ios) => {
    const contents = insertBefore(IMPORTS, IMPORT, ios.modResults.contents);
    ios.modResults.contents = insertBefore(PLACE, DELEGATE, contents);
    return ios;
  });
  // `expo-build-properties` takes no other name than its own, also not when it finds one from the last time.
  const withExpos = withDangerousMod(withClass, ["ios", (ios) => rename(ios, OURS, EXPOS)]);
  return withFinalizedMod(withExpos, ["ios", (ios) => rename(ios, EXPOS, OURS)]);
}

function rename<Project extends { modRequest: { projectRoot: string } }>(
  ios: Project,
  from: string,
  to: string,
): Project {
  const file = path.join(IOSConfig.Paths.getSourceRoot(ios.modRequest.projectRoot), "Info.plist");
  writeFileSync(file, readFileSync(file, "utf8").replace(from, to));
  return ios;
}
