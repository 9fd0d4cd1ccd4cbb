// Runs the app on a phone or in a simulator: node scripts/phone.mjs android|ios
import { networkInterfaces } from "node:os";

import { startMetroForPhone } from "./metro.mjs";
import { buildForBrowser, install } from "./ready.mjs";

const phone = process.argv[2];
if (phone !== "android" && phone !== "ios") throw new Error("Say which phone: android or ios");

// A phone finds this machine by its address in the network they share.
const addresses = Object.values(networkInterfaces()).flat();
const host = addresses.find((each) => each?.family === "IPv4" && !each.internal)?.address;
if (!host) throw new Error("This machine is in no network, so that no phone can reach the sandbox");

install();
const { tsImport } = await import("tsx/esm/api");
const { startSandbox, toEnvVariables } = await tsImport("../sandbox/sandbox.ts", import.meta.url);

const { url, settings } = await startSandbox({ host, app: buildForBrowser() });
console.log(`\n  The panel for the phone: ${url.replace(host, "localhost")}\n`);
startMetroForPhone(phone, toEnvVariables(settings));
