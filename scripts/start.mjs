// Starts the sandbox: a local server that shows the app in the browser and imitates the app's services. With --dev,
// code changes appear immediately.
import { startMetro } from "./metro.mjs";
import { buildForBrowser, install } from "./ready.mjs";

install();
const { tsImport } = await import("tsx/esm/api");
const { startSandbox } = await tsImport("../sandbox/sandbox.ts", import.meta.url);

const appLocation = process.argv.includes("--dev") ? await startMetro() : buildForBrowser();
const { url } = await startSandbox({ appLocation });
console.log(`\n  Kestoria is ready: ${url}\n`);
