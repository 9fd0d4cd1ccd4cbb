import { existsSync } from "node:fs";
import { join } from "node:path";

import type { ConfigContext, ExpoConfig } from "expo/config";

const hosts: readonly string[] = (process.env.EXPO_PUBLIC_IN_APP_WEB_HOSTS ?? "").split(",").filter(Boolean);

/** Makes phones open links to the outlet's websites in the app. */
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

/** Configures push notifications on Android. Only added if it exists, because Expo fails if the file is missing. */
const googleServicesFile = "google-services.json";

/** Adds the parts that depend on the environment to app.json. */
export default function createConfig({ config, projectRoot }: ConfigContext) {
  const { ios, android } = hosts.length ? withAppLinks(config) : config;
  const hasGoogleServices = existsSync(join(projectRoot, googleServicesFile));
  return { ...config, ios, android: { ...android, ...(hasGoogleServices && { googleServicesFile }) } } as ExpoConfig;
}
