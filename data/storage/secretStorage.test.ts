import type { TextStorage } from "../../platform/storage/secureStorage";
import { createSecretStorage } from "./secretStorage";

type Step = (name: keyof TextStorage) => Promise<void>;

/** A storage whose texts outlast the app. Each use first takes its step. */
function storage(texts: Record<string, string>, step: Step): TextStorage {
  return {
    get: (key) => step("get").then(() => texts[key] ?? null),
    set: (key, value) => step("set").then(() => void (texts[key] = value)),
    remove: (key) => step("remove").then(() => void delete texts[key]),
  };
}

const works: Step = async () => undefined;
const failsAt =
  (...names: (keyof TextStorage)[]): Step =>
  async (name) => {
    if (names.includes(name)) throw new Error(`${name} failed`);
  };

/** A phone on which the app can be started again and again. */
function phone({ secure = {}, open = {} }: Partial<Record<"secure" | "open", Record<string, string>>>) {
  const start = (secureStep = works, openStep = works) =>
    createSecretStorage(storage(secure, secureStep), storage(open, openStep));
  return { start, secure, open };
}

test("the update that moves a login loses it at no step, wherever the app is closed", async () => {
  for (let last = 0, isMoved = false; !isMoved; last++) {
    const { start, open } = phone({ secure: { token: "of an earlier installation" }, open: { cookie: "asha" } });
    let steps = 0;
    const closes: Step = () => (steps++ < last ? works("get") : new Promise(() => undefined));
    void start(closes, closes).get("cookie");
    await new Promise(setImmediate);
    isMoved = steps <= last;

    const next = start();
    expect([await next.get("cookie"), await next.get("token")]).toEqual(["asha", null]);
    await next.set("cookie", "");
    expect(open).toEqual({ secretsReady: "true" });
  }
});

test.each([
  ["read", failsAt("get"), "ravi"],
  ["written", failsAt("set"), null],
  ["used at all", failsAt("get", "set", "remove"), null],
])(
  "where secure storage can’t be %s, a login works until the app ends, and none before it returns",
  async (_, broken, then) => {
    const { start } = phone({ secure: { cookie: "asha" }, open: { secretsReady: "true" } });
    const secrets = start(broken);
    expect(await secrets.get("token")).toBeNull();
    await secrets.set("cookie", "ravi");
    expect(await secrets.get("cookie")).toBe("ravi");
    expect(await start().get("cookie")).toBe(then);
  },
);

test.each([
  ["moved", { secure: { cookie: "asha" }, open: { secretsReady: "true" } }],
  ["in the open", { open: { cookie: "asha" } }],
])("a logout lasts where secure storage fails, with the login %s", async (_, kept) => {
  const { start } = phone(structuredClone(kept));
  const secrets = start(failsAt("set", "remove"));
  expect(await secrets.get("cookie")).toBe("asha");
  await secrets.remove("cookie");
  expect([await secrets.get("cookie"), await start().get("cookie")]).toEqual([null, null]);
});

test("a login that couldn’t be kept at first is kept with the next change", async () => {
  let step = failsAt("set");
  const { start } = phone({});
  const secrets = start((name) => step(name));
  await secrets.set("cookie", "ravi");
  step = works;
  await secrets.set("token", "of ravi");
  expect(await start().get("cookie")).toBe("ravi");
});
