/**
 * Android keeps nothing of the app in a backup, and passes nothing on to a new phone. Our own stores stay on the phone anyway,
 * bookings among them, and kits go wrong with half of theirs: the remote configuration's would know there that it had the
 * last answer, without having it.
 *
 * The attribution kit's library brings rules, too, and the build stops at two pairs: ours replace them.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import path from "node:path";

import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

/** What isn't named is left out, and no record has this name. */
const rules = `
  <include domain="sharedpref" path="none"/>
`;

/** By the manifest's attribute that names them; the second pair is for Android 12 and later. */
const FILES = {
  fullBackupContent: ["backup_rules", `<full-backup-content>${rules}</full-backup-content>\n`],
  dataExtractionRules: [
    "data_extraction_rules",
    `<data-extraction-rules>
<cloud-backup>${rules}</cloud-backup>
<device-transfer>${rules}</device-transfer>
</data-extraction-rules>\n`,
  ],
} as const;

export default function withBackupRules(config: ExpoConfig): ExpoConfig {
  const withFiles = withDangerousMod(config, [
    "android",
    (android) => {
      const folder = path.join(android.modRequest.platformProjectRoot, "app/src/main/res/xml");
      mkdirSync(folder, { recursive: true });
      for (const [name, text] of Object.values(FILES)) writeFileSync(path.join(folder, `${name}.xml`), text);
      return android;
    },
  ]);
  return withAndroidManifest(withFiles, (android) => {
    const attributes: Record<string, string | undefined> = AndroidConfig.Manifest.getMainApplicationOrThrow(
      AndroidConfig.Manifest.ensureToolsAvailable(android.modResults),
    ).$;
    for (const [attribute, [name]] of Object.entries(FILES))
      attributes[`android:${attribute}`] = `@xml/${name}`;
    attributes["tools:replace"] = Object.keys(FILES)
      .map((attribute) => `android:${attribute}`)
      .join(",");
    return android;
  });
}
