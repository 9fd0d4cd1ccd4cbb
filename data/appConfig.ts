export * from "./config/build";
export * from "./config/content";
export * from "./config/features";
export * from "./config/integrations";
export * from "./config/limits";
export * from "./config/settings";
