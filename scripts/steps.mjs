import { spawn } from "node:child_process";
import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";

import { nonInteractiveEnv } from "./ready.mjs";

export const root = join(import.meta.dirname, "..");

/** A folder for this run alone, since several may go on at once. It goes with the run. */
export const tempFolder = mkdtempSync(join(tmpdir(), "kestoria-"));

const TIMEOUT_MINUTES = 10;
const MAX_OUTPUT_LINES = 150;

const running = new Set();
/** Ends a step with all that it started. */
const killStep = (child) => {
  try {
    process.kill(-child.pid, "SIGKILL");
  } catch {} // it has just ended by itself
};
process.on("exit", () => {
  running.forEach(killStep);
  rmSync(tempFolder, { recursive: true, force: true });
});
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => process.exit(1));

/**
 * Runs a script of Node's, tells how long it took, and shows what it said only when it fails.
 * @param {string} name @param {string[]} script @param {{ cwd?: string, env?: Record<string, string> }} [options]
 * @returns {Promise<boolean>} whether it succeeded
 */
export function step(name, script, { cwd = root, env } = {}) {
  console.log(`  ${name} …`);
  const began = Date.now();
  const child = spawn(process.execPath, script, {
    cwd,
    detached: true, // a process group of its own
    stdio: ["ignore", "pipe", "pipe"],
    env: { ...process.env, ...nonInteractiveEnv, NODE_NO_WARNINGS: "1", NO_COLOR: "1", ...env },
  });
  running.add(child);

  let output = "";
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding("utf8").on("data", (text) => (output += text));
  const limit = setTimeout(() => {
    output += `\nStopped after ${TIMEOUT_MINUTES} minutes.`;
    killStep(child);
  }, TIMEOUT_MINUTES * 60_000);

  return new Promise((done) => {
    child.on("close", (code) => {
      clearTimeout(limit);
      running.delete(child);
      const ok = code === 0;
      console.log(`${ok ? "✓" : "✗"} ${name}  ${((Date.now() - began) / 1000).toFixed(1)} s`);
      const lines = output.trimEnd().split("\n");
      if (!ok)
        console.log([...(lines.length > MAX_OUTPUT_LINES ? ["…"] : []), ...lines.slice(-MAX_OUTPUT_LINES)].join("\n"));
      done(ok);
    });
  });
}

/**
 * Makes the app's bundles as they are shipped.
 * @param {string} name @param {string[]} platforms @param {string} folder @param {string} [cwd]
 */
export const bundle = (name, platforms, folder, cwd) =>
  step(
    name,
    ["node_modules/expo/bin/cli", "export", ...platforms.flatMap((each) => ["-p", each]), "--output-dir", folder],
    { cwd },
  );

/** Copies what the app is built from, with the same packages, and gives the copy's folder. @param {string} name */
export function copySources(name) {
  const copy = join(tempFolder, name);
  const left = /^(node_modules|android|ios|sandbox|journeys|phones|test-results|\.(?!env).*)$/;
  cpSync(root, copy, { recursive: true, filter: (path) => !left.test(relative(root, path)) });
  symlinkSync(join(root, "node_modules"), join(copy, "node_modules"));
  return copy;
}
