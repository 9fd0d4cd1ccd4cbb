/** @jest-environment node */
import { readFileSync } from "node:fs";

import { FIRST_PORT, settingsFor, variablesOf } from "./sandbox";

test("builds that are told nothing else find the sandbox", () => {
  const variables = variablesOf(settingsFor((service) => `http://localhost:${FIRST_PORT + 1 + service}`));
  const committed = readFileSync(".env", "utf8").matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
  expect(Object.fromEntries([...committed].map(([, name, value]) => [name, value]))).toEqual(variables);
});
