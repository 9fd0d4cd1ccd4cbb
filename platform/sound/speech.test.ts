import { phoneSound } from "../testing/phoneSound";
import { phoneSpeech } from "../testing/phoneSpeech";
import { listen, type Listening } from "./speech";
import { takeOver } from "./takeOver";

jest.mock("../device/platformName", () => ({ platformName: "ios" }));

test.each<[string, string, (attempt: Listening) => void, unknown[]]>([
  [
    "has understood",
    "hi-IN",
    () => phoneSpeech.tell("result", { isFinal: true, results: [{ transcript: "नदी" }] }),
    [[undefined]],
  ],
  ["is called", "en-IN", () => phoneSpeech.tell("error", { error: "interrupted" }), [["unavailable"]]],
  ["is no longer asked", "en-IN", ({ cancel }) => cancel(), []],
])("an iPhone listens in silence, and sounds as before once it %s", async (_, language, happen, ends) => {
  const silence = jest.fn();
  takeOver(silence);
  const onEnd = jest.fn();
  const attempt = listen(language.slice(0, 2), { onStart: jest.fn(), onResult: jest.fn(), onEnd });
  await new Promise(setImmediate);
  expect(silence).toHaveBeenCalled();
  expect(phoneSpeech.asked.splice(0)).toEqual([`listen ${language}`]);
  happen(attempt);
  phoneSpeech.tell("end");
  expect(phoneSound.asked()).toEqual(["audio mode"]);
  expect(onEnd.mock.calls).toEqual(ends);
});
