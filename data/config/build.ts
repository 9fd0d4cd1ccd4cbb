import app from "../../app.json";

export const ENVIRONMENT: "production" | "staging" = "production";
/** Version that users see, such as "1.0.2". */
export const versionName = app.expo.version;
/** Build number, which is the same on Android and iOS. */
export const versionNumber = app.expo.android.versionCode;
