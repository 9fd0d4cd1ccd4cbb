import app from "../../app.json";

export const ENVIRONMENT: "production" | "staging" = "production";
export const versionName = app.expo.version;
export const versionNumber = app.expo.android.versionCode;
