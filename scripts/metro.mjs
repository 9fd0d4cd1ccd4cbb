// The development server, which builds the app again as its code changes.
import { spawn } from "node:child_process";
import { connect } from "node:net";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

const root = join(import.meta.dirname, "..");
const FIRST_PORT = 8081;

/** Expo greets with an address at which the app lacks its services. What it says after that is of use. */
const LAST_GREETING_LINE = "Logs for your project will appear below.";

/** @param {number} port */
async function isThisProject(port) {
  const status = await fetch(`http://127.0.0.1:${port}/status`, { signal: AbortSignal.timeout(10_000) }).catch(
    () => null,
  );
  return status?.headers.get("x-react-native-project-root") === root;
}

/** @param {number} port @param {string} host @returns {Promise<boolean>} */
const isListening = (port, host) =>
  new Promise((done) => {
    const socket = connect({ port, host }, () => {
      socket.destroy();
      done(true);
    });
    socket.on("error", () => done(false));
  });

/** @param {number} port */
const isTaken = async (port) => (await isListening(port, "127.0.0.1")) || isListening(port, "::1");

/**
 * Starts the server; both end together.
 * @param {number} port
 * @param {string[]} options What `expo start` takes.
 * @param {Record<string, string>} settings
 * @param {import("node:child_process").StdioOptions} stdio
 */
function start(port, options, settings, stdio) {
  const expo = [join(root, "node_modules/expo/bin/cli"), "start", "--port", String(port), ...options];
  const metro = spawn(process.execPath, expo, {
    cwd: root,
    stdio,
    env: { ...process.env, EXPO_NO_TELEMETRY: "1", EXPO_PUBLIC_RELEASE: "", ...settings },
  });
  metro.on("exit", (code) => process.exit(code ?? 0));
  process.on("exit", () => metro.kill());
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());
  return metro;
}

/** Browsers have their own debugger: the one for phones isn't fetched, nor missed aloud where there is no network. */
const browserEnv = { EXPO_OFFLINE: "1", EXPO_UNSTABLE_HEADLESS: "1" };

/** For the browser. Everybody who works on this project can share one. */
export async function startMetro() {
  let port = FIRST_PORT;
  while ((await isTaken(port)) && !(await isThisProject(port))) port++;
  if (!(await isTaken(port))) {
    const { stdout } = start(port, [], browserEnv, ["ignore", "pipe", "inherit"]);
    let greeting = "";
    stdout?.setEncoding("utf8").on("data", (text) => {
      if (greeting.includes(LAST_GREETING_LINE)) process.stdout.write(text);
      else greeting += text;
    });
    process.on("exit", (code) => code && console.error(greeting));
    while (!(await isThisProject(port))) await wait(200);
  }
  return `http://127.0.0.1:${port}`;
}

/**
 * For a phone, which gets its settings from the code that it loads.
 * @param {"android" | "ios"} phone
 * @param {Record<string, string>} settings
 */
export async function startMetroForPhone(phone, settings) {
  let port = FIRST_PORT;
  while (await isTaken(port)) port++;
  start(port, [`--${phone}`], settings, "inherit");
}
