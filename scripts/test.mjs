// Runs all checks. With --quick, only formatting, types, lint, and the unit tests that uncommitted changes affect.
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";

import { bundle, copySources, root, runStep, tempFolder } from "./steps.mjs";

const isQuick = process.argv.includes("--quick");
const totals = { passed: 0, failed: 0, skipped: 0, flaky: [] };

/** Adds the results in a test runner's report. A runner that fails without any failed test counts as one. */
function addResults(isOk, file, parseReport) {
  const results = existsSync(file) ? parseReport(JSON.parse(readFileSync(file, "utf8"))) : {};
  const { passed = 0, failed = 0, skipped = 0, flaky = [] } = results;
  totals.passed += passed;
  totals.failed += failed || (isOk ? 0 : 1);
  totals.skipped += skipped;
  totals.flaky.push(...flaky);
  return isOk;
}

const checkTypes = () => runStep("types", ["node_modules/typescript/bin/tsc", "--noEmit"]);
const checkFormat = () =>
  runStep("format", ["node_modules/prettier/bin/prettier.cjs", "--check", "--cache", "--log-level", "warn", "."]);
const runLint = () =>
  runStep("lint", ["node_modules/eslint/bin/eslint.js", ".", "--concurrency", "auto", "--max-warnings", "0"]);

async function runJest(name, options) {
  const file = join(tempFolder, `${name}.json`);
  const commonOptions = ["--ci", "--silent", "--json", "--outputFile", file];
  const isOk = await runStep(name, ["node_modules/jest/bin/jest.js", ...commonOptions, ...options]);
  return addResults(isOk, file, (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests,
    skipped: report.numPendingTests,
  }));
}
const runUnitTests = () =>
  runJest("unit tests", ["--maxWorkers", "50%", "--testTimeout", "60000", ...(isQuick ? ["--onlyChanged"] : [])]);
const runPhoneTests = () => runJest("phones", ["-c", "phones/jest.config.js", "--maxWorkers", "2"]);

/** Returns the titles of journeys that only passed when they were retried. */
const getFlakyTitles = ({ suites = [], specs = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky")).map(({ title }) => title),
  ...suites.flatMap(getFlakyTitles),
];

async function runJourneys(build) {
  const file = join(tempFolder, "journeys.json");
  const traces = join(root, "test-results", String(process.pid));
  // Journeys can fail because the machine is busy, so retry them once. The summary lists those that needed it.
  const options = ["-c", "journeys", "--reporter", "dot,json", "--retries", "1", "--output", traces];
  const isOk = await runStep("journeys", ["node_modules/@playwright/test/cli.js", "test", ...options], {
    env: { APP_BUILD: build, PLAYWRIGHT_JSON_OUTPUT_NAME: file },
  });
  addResults(isOk, file, (report) => ({
    passed: report.stats.expected + report.stats.flaky,
    failed: report.stats.unexpected,
    skipped: report.stats.skipped,
    flaky: getFlakyTitles(report),
  }));
  if (isOk && !totals.flaky.length) rmSync(traces, { recursive: true, force: true });
  return isOk;
}

/** Generates the native projects in a copy, because they aren't committed. */
const generateNativeProjects = () =>
  runStep("native projects", ["node_modules/expo/bin/cli", "prebuild", "--no-install"], { cwd: copySources("native") });

async function runAllChecks() {
  const build = join(tempFolder, "app");
  const bundlesReady = bundle("bundles", ["web", "android", "ios"], build);
  const runNativeChecks = async () => [await bundlesReady, await generateNativeProjects(), await runPhoneTests()];
  const runSourceChecks = async () => [
    await checkFormat(),
    await checkTypes(),
    await runLint(),
    await runUnitTests(),
    (await bundlesReady) && (await runJourneys(build)),
  ];
  return (await Promise.all([runNativeChecks(), runSourceChecks()])).flat();
}

const isInstalled = await runStep("packages", [
  "--input-type=module",
  "-e",
  'import { install } from "./scripts/ready.mjs"; install();',
]);
const results = isInstalled
  ? await (isQuick ? Promise.all([checkFormat(), checkTypes(), runLint(), runUnitTests()]) : runAllChecks())
  : [false];
if (results.includes(false)) process.exitCode = 1;
for (const title of totals.flaky) console.log(`Passed only when retried: ${title}`);
const skipped = totals.skipped ? `, ${totals.skipped} skipped` : "";
console.log(`\n${totals.passed} passed, ${totals.failed} failed${skipped}`);
