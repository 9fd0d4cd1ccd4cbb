export const ENVIRONMENT: "production" | "staging" = "production";
export const versionName = "1.0.2";
export const versionNumber = 205;
