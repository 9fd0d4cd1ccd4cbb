import AsyncStorage from "@react-native-async-storage/async-storage";

import { secureStorage } from "../../platform/storage/secureStorage";
import { deviceStorage } from "./deviceStorage";

test("secrets live in secure storage, also one that an earlier version kept in the open", async () => {
  await secureStorage?.set("token", "left by an installation long gone");
  await AsyncStorage.setItem("cookie", "qt-auth=old");

  expect(await deviceStorage.getItem("token")).toBeNull();
  expect(await deviceStorage.getItem("cookie")).toBe("qt-auth=old");
  expect(await AsyncStorage.getItem("cookie")).toBeNull();

  await deviceStorage.setItem("token", "new");
  expect([await secureStorage?.get("token"), await AsyncStorage.getItem("token")]).toEqual(["new", null]);
  await deviceStorage.removeItem("token");
  expect(await secureStorage?.get("token")).toBeNull();
});

test("answers come in the order asked", async () => {
  const answers: (string | null)[] = [];
  await Promise.all([
    deviceStorage.setItem("token", "1").then(() => answers.push("set")),
    deviceStorage.getItem("theme").then((theme) => answers.push(theme)),
    deviceStorage.getItem("token").then((token) => answers.push(token)),
  ]);
  expect(answers).toEqual(["set", null, "1"]);
});

test("fields are laid over a record; a text that is none counts as empty", async () => {
  for (const broken of ["{", "null", '"text"']) {
    await deviceStorage.setItem("idsToData", broken);
    await deviceStorage.mergeItem("idsToData", { a: 1 });
    await deviceStorage.mergeItem("idsToData", { b: 2 });
    expect(await deviceStorage.getRecord("idsToData")).toEqual({ a: 1, b: 2 });
  }
});
