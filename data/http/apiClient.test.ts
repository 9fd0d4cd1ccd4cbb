import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";

import { authStorage } from "../storage/authStorage";
import { fakeServices } from "../testing/fakeServices";
import { apiClient, thirdPartyClient } from "./apiClient";

const services = fakeServices();
const thirdPartyServices = fakeServices(thirdPartyClient);
const { common } = apiClient.defaults.headers;

beforeEach(async () => {
  await authStorage.setCookie("qt-auth=abc; Path=/");
  await authStorage.setAxJWTToken("token-1");
});

async function getSentCredentials(url: string, headers = {}) {
  void apiClient.get(url, { headers });
  const { config } = await services.last();
  return Object.fromEntries(["cookie", "Authorization", "x-api-key"].map((name) => [name, config.headers.get(name)]));
}

const cookie = "qt-auth=abc; Path=/";
const Authorization = "Bearer token-1";

test.each([
  ["https://site.test/api/v1/config", { cookie }],
  ["https://members.test/api/auth/v1/logout", { cookie }],
  ["https://profile.test/api/users/", { Authorization }],
  ["https://podcasts.test/api/shows", { "x-api-key": "podcast-key" }],
  ["https://plans.test/api/v1/campaigns.json", {}],
  ["https://site.test.evil.net/api/v1/config", {}],
  ["https://site.test@evil.net/", {}],
  ["https://profile.test:8443/api/users/", {}],
])("%s sees its own credentials alone", async (url, credentials) => {
  expect(await getSentCredentials(url)).toEqual({
    cookie: undefined,
    Authorization: undefined,
    "x-api-key": undefined,
    ...credentials,
  });
});

test("a request's own authorization stays", async () => {
  expect(
    (await getSentCredentials("https://profile.test/api/users/", { Authorization: "Bearer other" })).Authorization,
  ).toBe("Bearer other");
});

test("a token that a login replaces meanwhile goes nowhere else", async () => {
  common.Authorization = "Bearer token-0";
  const answer = getSentCredentials("https://plans.test/api/v1/campaigns.json");
  await Promise.resolve();
  common.Authorization = Authorization;
  expect((await answer).Authorization).toBeUndefined();
});

test("after a logout the profile backend sees no token", async () => {
  await authStorage.setAxJWTToken("");
  delete common.Authorization;
  expect((await getSentCredentials("https://profile.test/api/users/")).Authorization).toBeUndefined();
});

test.each([
  ["https://members.test/api/auth/v1/login", "qt-auth=new; HttpOnly", "qt-auth=new; HttpOnly"],
  ["https://members.test/api/auth/v1/login", "other=1", cookie],
  ["https://profile.test/api/users/", "qt-auth=stolen", cookie],
])("%s answering with the cookie %s", async (url, given, kept) => {
  void apiClient.get(url);
  await (await services.last()).respond({ headers: { "set-cookie": [given] } });
  expect(await authStorage.getCookie()).toBe(kept);
  expect((await getSentCredentials("https://site.test/")).cookie).toBe(kept);
});

test("a session's cookie is renewed by its own answers alone, and however often", async () => {
  const ask = (url: string, config = {}) => {
    void apiClient.get(url, config);
    return services.last();
  };
  const begins = (cookie: string) => ({ headers: { "set-cookie": [cookie] } });
  const [late, later] = [await ask("https://site.test/a"), await ask("https://site.test/b")];
  await late.respond(begins("qt-auth=abc-renewed"));
  await later.respond(begins("qt-auth=abc-renewed-again"));
  expect(await authStorage.getCookie()).toBe("qt-auth=abc-renewed-again");

  const former = await ask("https://site.test/c");
  await (await ask("https://members.test/login", { isLogin: true })).respond(begins("qt-auth=next"));
  await former.respond(begins("qt-auth=abc-late"));
  expect(await authStorage.getCookie()).toBe("qt-auth=next");
});

test("a phone that is full still gets its answers, and asks on with the renewed cookie", async () => {
  const full = new Error("No space left on device");
  const writes = [
    jest.spyOn(SecureStore, "setItemAsync").mockRejectedValue(full),
    jest.spyOn(AsyncStorage, "removeItem").mockRejectedValue(full),
  ];
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const answer = apiClient.get("https://site.test/");
  await (await services.last()).respond({ data: "news", headers: { "set-cookie": ["qt-auth=renewed"] } });
  expect((await answer).data).toBe("news");
  expect((await getSentCredentials("https://site.test/")).cookie).toBe("qt-auth=renewed");
  writes.forEach((write) => write.mockRestore());
});

test.each([
  ["our services", apiClient, services],
  ["others", thirdPartyClient, thirdPartyServices],
])("what %s don't have is missing, but for a write, whose null takes something away", async (_, client, service) => {
  const body = '{"items":[null,{"access":null,"tags":null,"authors":[{"name":"A","bio":null},null]}],"next_page":null}';
  const data = () => JSON.parse(body);
  const read = client.get("https://site.test/");
  await (await service.last()).respond({ data: data() });
  expect((await read).data).toStrictEqual({ items: [{ access: null, authors: [{ name: "A" }] }], next_page: null });

  const written = client.post("https://site.test/", {});
  await (await service.last()).respond({ data: data() });
  expect((await written).data).toEqual(data());
});
