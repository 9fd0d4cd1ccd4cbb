/** @jest-environment node */
import { readFileSync } from "node:fs";
import { get } from "node:http";

import { webUrls } from "../data/config/contacts";
import { BASE_URL } from "../data/config/settings";
import { FIRST_PORT, createSettings, startSandbox, toEnvVariables } from "./sandbox";
import { createSandboxState } from "./sandboxState";
import { createRouter } from "./server/createRouter";
import { content } from "./services/content";
import { profile } from "./services/profile";

test("builds that are told nothing else find the sandbox", () => {
  const variables = toEnvVariables(createSettings((service) => `http://localhost:${FIRST_PORT + 1 + service}`));
  const committed = readFileSync(".env", "utf8").matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
  expect(Object.fromEntries([...committed].map(([, name, value]) => [name, value]))).toEqual(variables);
});

test("the website has every page that the help names", () => {
  const find = createRouter(content.createRoutes(createSandboxState({})));
  const pages = Object.values(webUrls).filter((address) => address.startsWith(BASE_URL));
  expect(pages.filter((address) => !find("GET", new URL(address).pathname))).toEqual([]);
});

const fetchStatus = (address: string) => new Promise((done) => get(address, ({ statusCode }) => done(statusCode)));

test("an address that can't be read does it no harm", async () => {
  const sandbox = await startSandbox({ port: 0, app: __dirname });
  const statuses = await Promise.all(["/", "%E0%A4%A"].map((path) => fetchStatus(sandbox.url + path)));
  await sandbox.close();
  expect(statuses).toEqual([404, 404]);
});

test("what it is told to answer does it no harm either", async () => {
  const sandbox = await startSandbox({ port: 0, app: __dirname });
  const statuses = [];
  for (const status of [204, 503]) {
    sandbox.rule({ service: "content", status });
    statuses.push(await fetchStatus(sandbox.settings.BASE_URL ?? ""));
  }
  await sandbox.close();
  expect(statuses).toEqual([204, 503]);
});

test("the profile backend shows guests the podcasts, and nobody a reader's own things without a valid token", async () => {
  const find = createRouter(profile.createRoutes(createSandboxState({})));
  const fetchStatus = async (path: string, authorization?: string) => {
    const route = find("GET", path);
    const headers = authorization ? { authorization } : undefined;
    const call = { method: "GET", path, params: {}, query: {}, headers: { ...headers }, body: undefined };
    return Promise.resolve(call)
      .then((sent) => route?.handler(sent))
      .then((answer) => answer?.status)
      .catch((refusal: Response) => refusal.status);
  };
  expect(await fetchStatus("/api/podcast-show/")).toBe(200);
  expect(await fetchStatus("/api/podcast-show/", "Bearer forged")).toBe(401);
  expect(await fetchStatus("/api/story/bookmark")).toBe(401);
});
