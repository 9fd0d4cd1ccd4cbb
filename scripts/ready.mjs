// Installs and builds what is missing or old. Needs nothing but Node, so it works on a fresh clone.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from "node:fs";
import { join, relative } from "node:path";

const root = join(import.meta.dirname, "..");
const builds = join(root, ".cache/browser");
const MAX_BUILDS = 50;

/** Nobody is there to answer, nothing is told or asked elsewhere, and no build is a release, whatever .env.local says. */
export const nonInteractiveEnv = { CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_PUBLIC_RELEASE: "" };

/**
 * Tells the step in a line, and what it said only when it fails.
 * @param {string} name @param {string} command
 */
function runStep(name, command) {
  console.log(`  ${name} …`);
  const began = Date.now();
  const { status, stdout, stderr } = spawnSync(command, {
    cwd: root,
    shell: true,
    encoding: "utf8",
    env: { ...process.env, ...nonInteractiveEnv },
    maxBuffer: 1e9,
  });
  if (status !== 0) {
    console.error(`✗ ${name}\n${stdout}${stderr}`);
    process.exit(1);
  }
  console.log(`✓ ${name}  ${((Date.now() - began) / 1000).toFixed(1)} s`);
}

/** @param {string} file */
function readPackages(file) {
  const { "": _, ...packages } = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {};
  return packages;
}

/** Installs the packages unless each has the version that the lock file names. */
export function install() {
  const installed = readPackages(join(root, "node_modules/.package-lock.json"));
  const wanted = Object.entries(readPackages(join(root, "package-lock.json")));
  const missing = wanted.some(([path, { version, optional }]) => !optional && installed[path]?.version !== version);
  if (missing) runStep("packages", "npm ci --include=dev --no-audit --no-fund --loglevel=error");
}

/** Whatever else lies in the project may end up in the app. */
const ignoredPaths =
  /^(node_modules|dist|android|ios|sandbox|journeys|phones|scripts|docs|test-results|playwright-report|\..*|.*\.md|.*\.test\.tsx?|(jest|eslint)\..*)$/;

/** @param {import("node:crypto").Hash} hash @param {string} path */
function addToHash(hash, path) {
  if (!statSync(path).isDirectory()) return void hash.update(relative(root, path)).update(readFileSync(path));
  for (const name of readdirSync(path).sort()) if (!ignoredPaths.test(name)) addToHash(hash, join(path, name));
}

/**
 * Builds the app for the browser unless it was built from the same sources before, and gives the build's folder.
 * A running sandbox keeps the folder it started with.
 */
export function buildForBrowser() {
  const settings = Object.entries(process.env)
    .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
    .sort();
  const hash = createHash("sha1").update(JSON.stringify([process.version, settings]));
  addToHash(hash, root);
  for (const file of [".env", ".env.local"]) if (existsSync(join(root, file))) addToHash(hash, join(root, file));
  const build = join(builds, hash.digest("hex").slice(0, 12));
  if (!existsSync(build)) {
    const part = `${build}-${process.pid}`;
    mkdirSync(builds, { recursive: true });
    runStep("app for the browser", `npx expo export -p web --output-dir ${relative(root, part)}`);
    if (existsSync(build))
      rmSync(part, { recursive: true }); // another run was first
    else renameSync(part, build);
  }
  utimesSync(build, new Date(), new Date());
  const byAge = readdirSync(builds)
    .map((name) => join(builds, name))
    .sort((a, b) => statSync(b).mtimeMs - statSync(a).mtimeMs);
  for (const old of byAge.slice(MAX_BUILDS)) rmSync(old, { recursive: true, force: true });
  return build;
}
