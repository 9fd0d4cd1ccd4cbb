import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";

import { authStorage } from "../storage/authStorage";
import { fakeServices } from "../testing/fakeServices";
import { apiClient, thirdPartyClient } from "./apiClient";

const services = fakeServices();
const thirdPartyServices = fakeServices(thirdPartyClient);
const { common: commonHeaders } = apiClient.defaults.headers;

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
])("sends %s only its own credentials", async (url, credentials) => {
  expect(await getSentCredentials(url)).toEqual({
    cookie: undefined,
    Authorization: undefined,
    "x-api-key": undefined,
    ...credentials,
  });
});

test("keeps the authorization that a request sets itself", async () => {
  expect(
    (await getSentCredentials("https://profile.test/api/users/", { Authorization: "Bearer other" })).Authorization,
  ).toBe("Bearer other");
});

test("sends no token to other services when a login replaces it", async () => {
  commonHeaders.Authorization = "Bearer token-0";
  const sentCredentials = getSentCredentials("https://plans.test/api/v1/campaigns.json");
  await Promise.resolve();
  commonHeaders.Authorization = Authorization;
  expect((await sentCredentials).Authorization).toBeUndefined();
});

test("sends no token to the profile backend after a logout", async () => {
  await authStorage.setAxJWTToken("");
  delete commonHeaders.Authorization;
  expect((await getSentCredentials("https://profile.test/api/users/")).Authorization).toBeUndefined();
});

test.each([
  ["https://members.test/api/auth/v1/login", "qt-auth=new; HttpOnly", "qt-auth=new; HttpOnly"],
  ["https://members.test/api/auth/v1/login", "other=1", cookie],
  ["https://profile.test/api/users/", "qt-auth=stolen", cookie],
])("accepts only session cookies of the member service: %s, %s", async (url, newCookie, expectedCookie) => {
  void apiClient.get(url);
  await (await services.last()).respond({ headers: { "set-cookie": [newCookie] } });
  expect(await authStorage.getCookie()).toBe(expectedCookie);
  expect((await getSentCredentials("https://site.test/")).cookie).toBe(expectedCookie);
});

test("accepts renewed cookies only from requests of the current session", async () => {
  const sendRequest = (url: string, config = {}) => {
    void apiClient.get(url, config);
    return services.last();
  };
  const createCookieResponse = (cookie: string) => ({ headers: { "set-cookie": [cookie] } });
  const [firstRequest, secondRequest] = [
    await sendRequest("https://site.test/a"),
    await sendRequest("https://site.test/b"),
  ];
  await firstRequest.respond(createCookieResponse("qt-auth=abc-renewed"));
  await secondRequest.respond(createCookieResponse("qt-auth=abc-renewed-again"));
  expect(await authStorage.getCookie()).toBe("qt-auth=abc-renewed-again");

  const previousSessionRequest = await sendRequest("https://site.test/c");
  await (
    await sendRequest("https://members.test/login", { isLogin: true })
  ).respond(createCookieResponse("qt-auth=next"));
  await previousSessionRequest.respond(createCookieResponse("qt-auth=abc-late"));
  expect(await authStorage.getCookie()).toBe("qt-auth=next");
});

test("uses the renewed cookie even if a full device can't save it", async () => {
  const diskFullError = new Error("No space left on device");
  const storageMocks = [
    jest.spyOn(SecureStore, "setItemAsync").mockRejectedValue(diskFullError),
    jest.spyOn(AsyncStorage, "removeItem").mockRejectedValue(diskFullError),
  ];
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const pendingResponse = apiClient.get("https://site.test/");
  await (await services.last()).respond({ data: "news", headers: { "set-cookie": ["qt-auth=renewed"] } });
  expect((await pendingResponse).data).toBe("news");
  expect((await getSentCredentials("https://site.test/")).cookie).toBe("qt-auth=renewed");
  storageMocks.forEach((mock) => mock.mockRestore());
});

test.each([
  ["our own services", apiClient, services],
  ["third-party services", thirdPartyClient, thirdPartyServices],
])("removes null from responses of %s, except to writes", async (_, client, fakeService) => {
  const body = '{"items":[null,{"access":null,"tags":null,"authors":[{"name":"A","bio":null},null]}],"next_page":null}';
  const createBody = () => JSON.parse(body);
  const pendingGetResponse = client.get("https://site.test/");
  await (await fakeService.last()).respond({ data: createBody() });
  expect((await pendingGetResponse).data).toStrictEqual({
    items: [{ access: null, authors: [{ name: "A" }] }],
    next_page: null,
  });

  const pendingPostResponse = client.post("https://site.test/", {});
  await (await fakeService.last()).respond({ data: createBody() });
  expect((await pendingPostResponse).data).toEqual(createBody());
});
