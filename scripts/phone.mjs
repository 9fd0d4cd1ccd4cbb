// Runs the app on a phone or in a simulator: node scripts/phone.mjs android|ios
import { networkInterfaces } from "node:os";

import { startMetroForPhone } from "./metro.mjs";
import { buildForBrowser, install } from "./ready.mjs";

const platform = process.argv[2];
if (platform !== "android" && platform !== "ios") throw new Error("Usage: node scripts/phone.mjs android|ios");

// The phone reaches the sandbox at this machine's IP address, so both must be in the same network.
const addresses = Object.values(networkInterfaces()).flat();
const host = addresses.find((address) => address?.family === "IPv4" && !address.internal)?.address;
if (!host) throw new Error("This machine isn't connected to a network, so the phone can't reach the sandbox");

install();
const { tsImport } = await import("tsx/esm/api");
const { startSandbox, toEnvVariables } = await tsImport("../sandbox/sandbox.ts", import.meta.url);

const { url, settings } = await startSandbox({ host, appLocation: buildForBrowser() });
console.log(`\n  Sandbox panel: ${url.replace(host, "localhost")}\n`);
startMetroForPhone(platform, toEnvVariables(settings));
