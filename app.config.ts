import { existsSync } from "node:fs";
import { join } from "node:path";

import type { ConfigContext, ExpoConfig } from "expo/config";

const hosts: readonly string[] = (process.env.EXPO_PUBLIC_IN_APP_WEB_HOSTS ?? "").split(",").filter(Boolean);

/** Phones hand links of the outlet's sites to the app. */
const withAppLinks = ({ ios, android }: Partial<ExpoConfig>) => ({
  ios: { ...ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
  android: {
    ...android,
    intentFilters: [
      {
        action: "VIEW",
        autoVerify: true,
        category: ["BROWSABLE", "DEFAULT"],
        data: hosts.map((host) => ({ scheme: "https", host })),
      },
    ],
  },
});

/** The outlet's account at the messaging service. Expo makes no project that names a missing file. */
const googleServicesFile = "google-services.json";

/** Adds to app.json what the settings decide, and the account where there is one. */
export default function createConfig({ config, projectRoot }: ConfigContext) {
  const { ios, android } = hosts.length ? withAppLinks(config) : config;
  const hasAccount = existsSync(join(projectRoot, googleServicesFile));
  return { ...config, ios, android: { ...android, ...(hasAccount && { googleServicesFile }) } } as ExpoConfig;
}
