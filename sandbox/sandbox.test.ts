/** @jest-environment node */
import { readFileSync } from "node:fs";
import { get } from "node:http";

import { webUrls } from "../data/config/contacts";
import { BASE_URL } from "../data/config/settings";
import { FIRST_PORT, createSettings, startSandbox, toEnvVariables } from "./sandbox";
import { createSandboxState } from "./sandboxState";
import { createRouter } from "./server/createRouter";
import { contentService } from "./services/content";
import { profileService } from "./services/profile";

test("the settings in .env point to the sandbox", () => {
  const variables = toEnvVariables(
    createSettings((serviceIndex) => `http://localhost:${FIRST_PORT + 1 + serviceIndex}`),
  );
  const envFileEntries = readFileSync(".env", "utf8").matchAll(/^(EXPO_PUBLIC_\w+)=(.*)$/gm);
  expect(Object.fromEntries([...envFileEntries].map(([, name, value]) => [name, value]))).toEqual(variables);
});

test("serves every page of the website that the app links to", () => {
  const findRoute = createRouter(contentService.createRoutes(createSandboxState({})));
  const pages = Object.values(webUrls).filter((url) => url.startsWith(BASE_URL));
  expect(pages.filter((url) => !findRoute("GET", new URL(url).pathname))).toEqual([]);
});

const fetchStatus = (url: string) => new Promise((resolve) => get(url, ({ statusCode }) => resolve(statusCode)));

test("keeps running after a malformed URL", async () => {
  const sandbox = await startSandbox({ port: 0, appLocation: __dirname });
  const statuses = await Promise.all(["/", "%E0%A4%A"].map((path) => fetchStatus(sandbox.url + path)));
  await sandbox.close();
  expect(statuses).toEqual([404, 404]);
});

test("responds with the status of a rule", async () => {
  const sandbox = await startSandbox({ port: 0, appLocation: __dirname });
  const statuses = [];
  for (const status of [204, 503]) {
    sandbox.rule({ service: "content", status });
    statuses.push(await fetchStatus(sandbox.settings.BASE_URL ?? ""));
  }
  await sandbox.close();
  expect(statuses).toEqual([204, 503]);
});

test("shows podcasts to guests, but rejects invalid tokens, and guests who request bookmarks", async () => {
  const findRoute = createRouter(profileService.createRoutes(createSandboxState({})));
  const fetchStatus = async (path: string, authorization?: string) => {
    const route = findRoute("GET", path);
    const headers = authorization ? { authorization } : undefined;
    const request = { method: "GET", path, params: {}, query: {}, headers: { ...headers }, body: undefined };
    return Promise.resolve(request)
      .then(route?.handler)
      .then((response) => response?.status)
      .catch((thrownResponse: Response) => thrownResponse.status);
  };
  expect(await fetchStatus("/api/podcast-show/")).toBe(200);
  expect(await fetchStatus("/api/podcast-show/", "Bearer forged")).toBe(401);
  expect(await fetchStatus("/api/story/bookmark")).toBe(401);
});
