// Installs packages and builds the app, if necessary. Only uses Node's own modules, so it works on a fresh clone.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from "node:fs";
import { join, relative } from "node:path";

const root = join(import.meta.dirname, "..");
const buildsFolder = join(root, ".cache/browser");
const MAX_SAVED_BUILDS = 50;

/**
 * Environment variables for child processes. They turn off prompts, telemetry and downloads, and clear
 * EXPO_PUBLIC_RELEASE, which .env.local may set.
 */
export const nonInteractiveEnv = { CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_PUBLIC_RELEASE: "" };

/**
 * Runs a command. If the command fails, prints its output and ends this process.
 * @param {string} name @param {string} command
 */
function runStep(name, command) {
  console.log(`  ${name} …`);
  const startTime = Date.now();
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
  console.log(`✓ ${name}  ${((Date.now() - startTime) / 1000).toFixed(1)} s`);
}

/** @param {string} file */
function readPackages(file) {
  const { "": _, ...packages } = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {};
  return packages;
}

/** Installs the packages if an installed version differs from the lock file. */
export function install() {
  const installedPackages = readPackages(join(root, "node_modules/.package-lock.json"));
  const requiredPackages = Object.entries(readPackages(join(root, "package-lock.json")));
  const isOutdated = requiredPackages.some(
    ([path, { version, optional }]) => !optional && installedPackages[path]?.version !== version,
  );
  if (isOutdated) runStep("packages", "npm ci --include=dev --no-audit --no-fund --loglevel=error");
}

/** Files that aren't part of the app. A change in any other file requires a new build. */
const ignoredPaths =
  /^(node_modules|dist|android|ios|sandbox|journeys|phones|scripts|docs|test-results|playwright-report|\..*|.*\.md|.*\.test\.tsx?|(jest|eslint)\..*)$/;

/** @param {import("node:crypto").Hash} hash @param {string} path */
function addToHash(hash, path) {
  if (!statSync(path).isDirectory()) return void hash.update(relative(root, path)).update(readFileSync(path));
  for (const name of readdirSync(path).sort()) if (!ignoredPaths.test(name)) addToHash(hash, join(path, name));
}

/**
 * Returns the folder of a web build of the current sources, and creates the build if necessary. Keeps older builds,
 * because a running sandbox may still use one.
 */
export function buildForBrowser() {
  const settings = Object.entries(process.env)
    .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
    .sort();
  const hash = createHash("sha1").update(JSON.stringify([process.version, settings]));
  addToHash(hash, root);
  for (const file of [".env", ".env.local"]) if (existsSync(join(root, file))) addToHash(hash, join(root, file));
  const build = join(buildsFolder, hash.digest("hex").slice(0, 12));
  if (!existsSync(build)) {
    const unfinishedBuild = `${build}-${process.pid}`;
    mkdirSync(buildsFolder, { recursive: true });
    runStep("app for the browser", `npx expo export -p web --output-dir ${relative(root, unfinishedBuild)}`);
    if (existsSync(build))
      rmSync(unfinishedBuild, { recursive: true }); // another process has already created this build
    else renameSync(unfinishedBuild, build);
  }
  utimesSync(build, new Date(), new Date());
  const buildsNewestFirst = readdirSync(buildsFolder)
    .map((name) => join(buildsFolder, name))
    .sort((a, b) => statSync(b).mtimeMs - statSync(a).mtimeMs);
  for (const outdatedBuild of buildsNewestFirst.slice(MAX_SAVED_BUILDS))
    rmSync(outdatedBuild, { recursive: true, force: true });
  return build;
}
