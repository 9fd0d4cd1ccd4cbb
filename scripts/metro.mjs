// The development server, which builds the app again as its code changes.
import { spawn } from "node:child_process";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

const root = join(import.meta.dirname, "..");
const PORT = 8081;

/** Whether one runs for this project already. */
async function isRunning() {
  const status = await fetch(`http://127.0.0.1:${PORT}/status`).catch(() => null);
  return status?.headers.get("x-react-native-project-root") === root;
}

/**
 * Starts the server; both end together.
 * @param {string[]} options What `expo start` takes.
 * @param {Record<string, string>} settings
 */
function start(options, settings) {
  const expo = [join(root, "node_modules/expo/bin/cli"), "start", "--port", String(PORT), ...options];
  const metro = spawn(process.execPath, expo, {
    cwd: root,
    stdio: "inherit",
    env: { ...process.env, EXPO_NO_TELEMETRY: "1", ...settings },
  });
  metro.on("exit", (code) => process.exit(code ?? 0));
  process.on("exit", () => metro.kill());
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());
}

/** For the browser. Everybody who works on this project can share one. */
export async function startMetro() {
  if (!(await isRunning())) {
    start([], { EXPO_OFFLINE: "1" });
    while (!(await isRunning())) await wait(200);
  }
  return `http://127.0.0.1:${PORT}`;
}

/**
 * For a phone, which gets its settings from the code that it loads.
 * @param {"android" | "ios"} phone
 * @param {Record<string, string>} settings
 */
export const startMetroFor = (phone, settings) => start([`--${phone}`], settings);
