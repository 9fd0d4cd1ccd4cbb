import type { TextStorage } from "../../platform/storage/secureStorage";
import { createSecretStorage } from "./secretStorage";

type BeforeOperation = (operationName: keyof TextStorage) => Promise<void>;

/** Creates a storage that calls `beforeOperation` before each operation, to delay it or to make it fail. */
function createStorage(values: Record<string, string>, beforeOperation: BeforeOperation): TextStorage {
  return {
    get: (key) => beforeOperation("get").then(() => values[key] ?? null),
    set: (key, value) => beforeOperation("set").then(() => void (values[key] = value)),
    remove: (key) => beforeOperation("remove").then(() => void delete values[key]),
  };
}

const doNothing: BeforeOperation = async () => undefined;
const failOn =
  (...operationNames: (keyof TextStorage)[]): BeforeOperation =>
  async (operationName) => {
    if (operationNames.includes(operationName)) throw new Error(`${operationName} failed`);
  };

/**
 * Creates a fake phone. `startSecretStorage` creates the storage for secrets, as each launch of the app does. It takes
 * callbacks that run before each operation of the phone's secure storage and of its plain storage.
 */
function createPhone({ secure = {}, plain = {} }: Partial<Record<"secure" | "plain", Record<string, string>>>) {
  const startSecretStorage = (beforeSecureStorageOperation = doNothing, beforePlainStorageOperation = doNothing) =>
    createSecretStorage(
      createStorage(secure, beforeSecureStorageOperation),
      createStorage(plain, beforePlainStorageOperation),
    );
  return { startSecretStorage, secure, plain };
}

test("keeps the login when the app closes while moving it to secure storage", async () => {
  for (let operationsBeforeAppCloses = 0, isMoved = false; !isMoved; operationsBeforeAppCloses++) {
    const { startSecretStorage, plain } = createPhone({
      secure: { token: "of an earlier installation" },
      plain: { cookie: "asha" },
    });
    let operationCount = 0;
    // Simulates that the app closes: from then on, storage operations never complete.
    const hangAfterAppCloses: BeforeOperation = () =>
      operationCount++ < operationsBeforeAppCloses ? doNothing("get") : new Promise(() => undefined);
    void startSecretStorage(hangAfterAppCloses, hangAfterAppCloses).get("cookie");
    await new Promise(setImmediate);
    isMoved = operationCount <= operationsBeforeAppCloses;

    const storageAfterRestart = startSecretStorage();
    expect([await storageAfterRestart.get("cookie"), await storageAfterRestart.get("token")]).toEqual(["asha", null]);
    await storageAfterRestart.set("cookie", "");
    expect(plain).toEqual({ secretsReady: "true" });
  }
});

test.each([
  ["read", failOn("get"), "ravi"],
  ["written", failOn("set"), null],
  ["used at all", failOn("get", "set", "remove"), null],
])(
  "keeps a login in memory if secure storage can’t be %s, and doesn’t restore an older login",
  async (_, simulateFailure, cookieAfterRestart) => {
    const { startSecretStorage } = createPhone({ secure: { cookie: "asha" }, plain: { secretsReady: "true" } });
    const secrets = startSecretStorage(simulateFailure);
    expect(await secrets.get("token")).toBeNull();
    await secrets.set("cookie", "ravi");
    expect(await secrets.get("cookie")).toBe("ravi");
    expect(await startSecretStorage().get("cookie")).toBe(cookieAfterRestart);
  },
);

test.each([
  ["in secure storage", { secure: { cookie: "asha" }, plain: { secretsReady: "true" } }],
  ["in plain storage", { plain: { cookie: "asha" } }],
])("logs out permanently if secure storage fails, with the login %s", async (_, savedLogin) => {
  const { startSecretStorage } = createPhone(structuredClone(savedLogin));
  const secrets = startSecretStorage(failOn("set", "remove"));
  expect(await secrets.get("cookie")).toBe("asha");
  await secrets.remove("cookie");
  expect([await secrets.get("cookie"), await startSecretStorage().get("cookie")]).toEqual([null, null]);
});

test("logs out permanently if plain storage fails because the device is full", async () => {
  const { startSecretStorage } = createPhone({ secure: { cookie: "asha" }, plain: { secretsReady: "true" } });
  await expect(startSecretStorage(doNothing, failOn("set", "remove")).remove("cookie")).rejects.toThrow();
  expect(await startSecretStorage().get("cookie")).toBeNull();
});

test("saves a login with the next change if saving it has failed", async () => {
  let simulateFailure = failOn("set");
  const { startSecretStorage } = createPhone({});
  const secrets = startSecretStorage((operationName) => simulateFailure(operationName));
  await secrets.set("cookie", "ravi");
  simulateFailure = doNothing;
  await secrets.set("token", "of ravi");
  expect(await startSecretStorage().get("cookie")).toBe("ravi");
});
