// Starts the sandbox with the app; --dev shows the code as it changes.
import { spawn } from "node:child_process";

import { buildForBrowser, install } from "./ready.mjs";

const METRO_PORT = 8081;

install();
const { tsImport } = await import("tsx/esm/api");
const { startSandbox } = await tsImport("../sandbox/sandbox.ts", import.meta.url);

const development = process.argv.includes("--dev");
if (development) {
  const metro = spawn("npx", ["expo", "start", "--port", String(METRO_PORT)], {
    stdio: "inherit",
    env: { ...process.env, EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" },
  });
  metro.on("exit", (code) => process.exit(code ?? 0));
}

const app = development ? `http://127.0.0.1:${METRO_PORT}` : buildForBrowser();
const { address } = await startSandbox({ app });
console.log(`\n  Kestoria is ready: ${address}\n`);
