/** @jest-environment node */
import { readFileSync } from "node:fs";
import { get } from "node:http";

import { FIRST_PORT, settingsFor, startSandbox, variablesOf } from "./sandbox";

test("builds that are told nothing else find the sandbox", () => {
  const variables = variablesOf(settingsFor((service) => `http://localhost:${FIRST_PORT + 1 + service}`));
  const committed = readFileSync(".env", "utf8").matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
  expect(Object.fromEntries([...committed].map(([, name, value]) => [name, value]))).toEqual(variables);
});

test("an address that can't be read does it no harm", async () => {
  const sandbox = await startSandbox({ port: 0, app: __dirname });
  const statuses = await Promise.all(
    ["/", "%E0%A4%A"].map(
      (path) => new Promise((done) => get(sandbox.address + path, (answer) => done(answer.statusCode))),
    ),
  );
  await sandbox.close();
  expect(statuses).toEqual([404, 404]);
});
