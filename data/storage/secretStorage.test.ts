import type { TextStorage } from "../../platform/storage/secureStorage";
import { createSecretStorage } from "./secretStorage";

type BeforeOperation = (name: keyof TextStorage) => Promise<void>;

/** Creates a storage that runs `step` before each operation, to delay it or to make it fail. */
function createStorage(values: Record<string, string>, beforeOperation: BeforeOperation): TextStorage {
  return {
    get: (key) => beforeOperation("get").then(() => values[key] ?? null),
    set: (key, value) => beforeOperation("set").then(() => void (values[key] = value)),
    remove: (key) => beforeOperation("remove").then(() => void delete values[key]),
  };
}

const doNothing: BeforeOperation = async () => undefined;
const failOn =
  (...names: (keyof TextStorage)[]): BeforeOperation =>
  async (name) => {
    if (names.includes(name)) throw new Error(`${name} failed`);
  };

/** Creates a phone on which the app can be launched several times. */
function createPhone({ secure = {}, plain = {} }: Partial<Record<"secure" | "plain", Record<string, string>>>) {
  const launch = (beforeSecure = doNothing, beforePlain = doNothing) =>
    createSecretStorage(createStorage(secure, beforeSecure), createStorage(plain, beforePlain));
  return { launch, secure, plain };
}

test("keeps the login when the app closes while moving it to secure storage", async () => {
  for (let last = 0, isMoved = false; !isMoved; last++) {
    const { launch, plain } = createPhone({
      secure: { token: "of an earlier installation" },
      plain: { cookie: "asha" },
    });
    let steps = 0;
    const closeApp: BeforeOperation = () => (steps++ < last ? doNothing("get") : new Promise(() => undefined));
    void launch(closeApp, closeApp).get("cookie");
    await new Promise(setImmediate);
    isMoved = steps <= last;

    const next = launch();
    expect([await next.get("cookie"), await next.get("token")]).toEqual(["asha", null]);
    await next.set("cookie", "");
    expect(plain).toEqual({ secretsReady: "true" });
  }
});

test.each([
  ["read", failOn("get"), "ravi"],
  ["written", failOn("set"), null],
  ["used at all", failOn("get", "set", "remove"), null],
])(
  "keeps a login in memory if secure storage can’t be %s, and doesn’t restore an older login",
  async (_, beforeOperation, loginAfterRestart) => {
    const { launch } = createPhone({ secure: { cookie: "asha" }, plain: { secretsReady: "true" } });
    const secrets = launch(beforeOperation);
    expect(await secrets.get("token")).toBeNull();
    await secrets.set("cookie", "ravi");
    expect(await secrets.get("cookie")).toBe("ravi");
    expect(await launch().get("cookie")).toBe(loginAfterRestart);
  },
);

test.each([
  ["in secure storage", { secure: { cookie: "asha" }, plain: { secretsReady: "true" } }],
  ["in plain storage", { plain: { cookie: "asha" } }],
])("logs out permanently if secure storage fails, with the login %s", async (_, savedLogin) => {
  const { launch } = createPhone(structuredClone(savedLogin));
  const secrets = launch(failOn("set", "remove"));
  expect(await secrets.get("cookie")).toBe("asha");
  await secrets.remove("cookie");
  expect([await secrets.get("cookie"), await launch().get("cookie")]).toEqual([null, null]);
});

test("saves a login with the next change if saving it has failed", async () => {
  let step = failOn("set");
  const { launch } = createPhone({});
  const secrets = launch((name) => step(name));
  await secrets.set("cookie", "ravi");
  step = doNothing;
  await secrets.set("token", "of ravi");
  expect(await launch().get("cookie")).toBe("ravi");
});
