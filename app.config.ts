import type { ConfigContext, ExpoConfig } from "expo/config";

const hosts: readonly string[] = (process.env.EXPO_PUBLIC_IN_APP_WEB_HOSTS ?? "").split(",").filter(Boolean);

/** Phones hand links of the outlet's sites to the app. */
const linked = ({ ios, android }: Partial<ExpoConfig>) => ({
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

/** Adds to app.json what the settings decide. */
export default ({ config }: ConfigContext) => ({ ...config, ...(hosts.length && linked(config)) }) as ExpoConfig;
