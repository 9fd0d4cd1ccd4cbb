import { fakeAudioPlayer } from "../testing/fakeAudioPlayer";
import { fakeSpeechRecognizer } from "../testing/fakeSpeechRecognizer";
import { recognizeSpeech, type SpeechSession } from "./speech";
import { takeAudioFocus } from "./takeAudioFocus";

jest.mock("../device/platformName", () => ({ platformName: "ios" }));

test.each<[string, string, (session: SpeechSession) => void, unknown[]]>([
  [
    "a result",
    "hi-IN",
    () => fakeSpeechRecognizer.emit("result", { isFinal: true, results: [{ transcript: "नदी" }] }),
    [[undefined]],
  ],
  ["an interruption", "en-IN", () => fakeSpeechRecognizer.emit("error", { error: "interrupted" }), [["unavailable"]]],
  ["cancelling", "en-IN", ({ cancel }) => cancel(), []],
])(
  "pauses other audio on iOS, and restores the audio mode after %s",
  async (_, language, endSession, expectedOnEndCalls) => {
    const pauseOtherAudio = jest.fn();
    takeAudioFocus(pauseOtherAudio);
    const onEnd = jest.fn();
    const session = recognizeSpeech(language.slice(0, 2), { onStart: jest.fn(), onResult: jest.fn(), onEnd });
    await new Promise(setImmediate);
    expect(pauseOtherAudio).toHaveBeenCalled();
    expect(fakeSpeechRecognizer.calls.splice(0)).toEqual([`listen ${language}`]);
    endSession(session);
    fakeSpeechRecognizer.emit("end");
    expect(fakeAudioPlayer.takeCommands()).toEqual(["audio mode"]);
    expect(onEnd.mock.calls).toEqual(expectedOnEndCalls);
  },
);
