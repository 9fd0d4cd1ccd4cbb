import type { ConfigContext, ExpoConfig } from "expo/config";

const hosts: readonly string[] = (process.env.EXPO_PUBLIC_IN_APP_WEB_HOSTS ?? "").split(",").filter(Boolean);

/** Adds to app.json what the settings decide: phones hand links of the outlet's sites to the app. */
export default ({ config }: ConfigContext) =>
  ({
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: "VIEW",
          autoVerify: true,
          category: ["BROWSABLE", "DEFAULT"],
          data: hosts.map((host) => ({ scheme: "https", host })),
        },
      ],
    },
  }) as ExpoConfig;
