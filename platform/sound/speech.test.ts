import { fakeAudioPlayer } from "../testing/fakeAudioPlayer";
import { fakeSpeechRecognizer } from "../testing/fakeSpeechRecognizer";
import { recognizeSpeech, type SpeechSession } from "./speech";
import { takeAudioFocus } from "./takeAudioFocus";

jest.mock("../device/platformName", () => ({ platformName: "ios" }));

test.each<[string, string, (attempt: SpeechSession) => void, unknown[]]>([
  [
    "has understood",
    "hi-IN",
    () => fakeSpeechRecognizer.emit("result", { isFinal: true, results: [{ transcript: "नदी" }] }),
    [[undefined]],
  ],
  ["is called", "en-IN", () => fakeSpeechRecognizer.emit("error", { error: "interrupted" }), [["unavailable"]]],
  ["is no longer asked", "en-IN", ({ cancel }) => cancel(), []],
])("an iPhone listens in silence, and sounds as before once it %s", async (_, language, happen, ends) => {
  const silence = jest.fn();
  takeAudioFocus(silence);
  const onEnd = jest.fn();
  const attempt = recognizeSpeech(language.slice(0, 2), { onStart: jest.fn(), onResult: jest.fn(), onEnd });
  await new Promise(setImmediate);
  expect(silence).toHaveBeenCalled();
  expect(fakeSpeechRecognizer.calls.splice(0)).toEqual([`listen ${language}`]);
  happen(attempt);
  fakeSpeechRecognizer.emit("end");
  expect(fakeAudioPlayer.takeCommands()).toEqual(["audio mode"]);
  expect(onEnd.mock.calls).toEqual(ends);
});
