// Runs all checks, on a fresh clone too. --quick leaves out the bundles and tests only what uncommitted changes touch.
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";

import { bundle, copySources, root, step, tempFolder } from "./steps.mjs";

const quick = process.argv.includes("--quick");
const total = { passed: 0, failed: 0, skipped: 0, flaky: [] };

/** Adds what a test runner wrote down. One that broke down before its first test counts as a failed test. */
function addResults(ok, file, read) {
  const found = existsSync(file) ? read(JSON.parse(readFileSync(file, "utf8"))) : {};
  const { passed = 0, failed = 0, skipped = 0, flaky = [] } = found;
  total.passed += passed;
  total.failed += failed || (ok ? 0 : 1);
  total.skipped += skipped;
  total.flaky.push(...flaky);
  return ok;
}

const types = () => step("types", ["node_modules/typescript/bin/tsc", "--noEmit"]);
const format = () =>
  step("format", ["node_modules/prettier/bin/prettier.cjs", "--check", "--cache", "--log-level", "warn", "."]);
const lint = () =>
  step("lint", ["node_modules/eslint/bin/eslint.js", ".", "--concurrency", "auto", "--max-warnings", "0"]);

/** Tests that run in Node. The bundles or the journeys are made meanwhile: a busy machine makes a test slow, not wrong. */
async function nodeTests(name, options) {
  const file = join(tempFolder, `${name}.json`);
  const always = ["--ci", "--silent", "--json", "--outputFile", file];
  const ok = await step(name, ["node_modules/jest/bin/jest.js", ...always, ...options]);
  return addResults(ok, file, (all) => ({
    passed: all.numPassedTests,
    failed: all.numFailedTests,
    skipped: all.numPendingTests,
  }));
}
const unitTests = () =>
  nodeTests("unit tests", ["--maxWorkers", "50%", "--testTimeout", "60000", ...(quick ? ["--onlyChanged"] : [])]);
/** One worker for each phone. */
const phones = () => nodeTests("phones", ["-c", "phones/jest.config.js", "--maxWorkers", "2"]);

/** The titles of the journeys that only went well at the second try. */
const getFlakyTitles = ({ suites = [], specs = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky")).map(({ title }) => title),
  ...suites.flatMap(getFlakyTitles),
];

async function journeys(build) {
  const file = join(tempFolder, "journeys.json");
  const traces = join(root, "test-results", String(process.pid));
  // The machine may have something else to do for a moment: a second try decides, and the summary names it.
  const options = ["-c", "journeys", "--reporter", "dot,json", "--retries", "1", "--output", traces];
  const ok = await step("journeys", ["node_modules/@playwright/test/cli.js", "test", ...options], {
    env: { APP_BUILD: build, PLAYWRIGHT_JSON_OUTPUT_NAME: file },
  });
  const counted = addResults(ok, file, (all) => ({
    passed: all.stats.expected + all.stats.flaky,
    failed: all.stats.unexpected,
    skipped: all.stats.skipped,
    flaky: getFlakyTitles(all),
  }));
  if (ok && !total.flaky.length) rmSync(traces, { recursive: true, force: true });
  return counted;
}

/** The native projects are made beside the project: they are no part of it. */
const nativeProjects = () =>
  step("native projects", ["node_modules/expo/bin/cli", "prebuild", "--no-install"], { cwd: copySources("native") });

async function all() {
  const build = join(tempFolder, "app");
  const bundled = bundle("bundles", ["web", "android", "ios"], build);
  const nativeChecks = async () => [await bundled, await nativeProjects(), await phones()];
  const sourceChecks = async () => [
    await format(),
    await types(),
    await lint(),
    await unitTests(),
    (await bundled) && (await journeys(build)),
  ];
  return (await Promise.all([nativeChecks(), sourceChecks()])).flat();
}

const ready = await step("packages", [
  "--input-type=module",
  "-e",
  'import { install } from "./scripts/ready.mjs"; install();',
]);
const results = ready ? await (quick ? Promise.all([format(), types(), lint(), unitTests()]) : all()) : [false];
if (results.includes(false)) process.exitCode = 1;
for (const title of total.flaky) console.log(`Only at the second try: ${title}`);
const skipped = total.skipped ? `, ${total.skipped} skipped` : "";
console.log(`\n${total.passed} passed, ${total.failed} failed${skipped}`);
