import { ExpoSpeechRecognitionModule as phone } from "expo-speech-recognition";
import { PermissionsAndroid } from "react-native";

import { platformName } from "../device/platformName";
import { applyAudioMode } from "./audioMode";
import { takeAudioFocus } from "./takeAudioFocus";

/** Why nothing came of it: the microphone was refused, no word was understood, or the phone offers no recognition. */
export type SpeechFailure = "refused" | "nothing" | "unavailable";

interface SpeechCallbacks {
  /** The phone listens. */
  onStart: () => void;
  /** What was said, in several readings, the likeliest first. */
  onResult: (readings: readonly string[]) => void;
  /** Always the last to come, unless the attempt was cancelled. */
  onEnd: (failure?: SpeechFailure) => void;
}

export interface SpeechSession {
  /** What was heard so far still counts. */
  stop: () => void;
  cancel: () => void;
}

const MAX_ALTERNATIVES = 5;
const isAndroid = platformName === "android";
const failures: Readonly<Record<string, SpeechFailure>> = {
  "not-allowed": "refused",
  "no-speech": "nothing",
  "speech-timeout": "nothing",
};

/** The recognizer is one for the whole phone: an attempt waits until the one before has let go of it. */
let recognizerReleased: Promise<unknown> = Promise.resolve();

/** Listens to one utterance in the language, "en" or "hi". Nothing else sounds meanwhile. */
export function recognizeSpeech(language: string, { onStart, onResult, onEnd }: SpeechCallbacks): SpeechSession {
  let isListening = false;
  let isOver = false;
  let hasResult = false;

  const stop = () => isListening && phone.stop();
  const end = (failure?: SpeechFailure) => {
    if (!isOver) onEnd(failure);
    isOver = true;
  };

  async function start() {
    await recognizerReleased;
    // An iPhone would answer for the language that itself is set to.
    if (isAndroid && !phone.isRecognitionAvailable()) return end("unavailable");
    if (!(await phone.requestPermissionsAsync()).granted) return end("refused");
    if (isOver) return;

    isListening = true;
    recognizerReleased = new Promise<void>((release) => {
      const listeners = [
        phone.addListener("start", () => isOver || onStart()),
        phone.addListener("result", ({ isFinal, results }) => {
          if (isOver || !isFinal) return;
          hasResult = true;
          onResult(results.map(({ transcript }) => transcript));
        }),
        phone.addListener("error", ({ error }) => end(failures[error] ?? "unavailable")),
        phone.addListener("end", () => {
          listeners.forEach((listener) => listener.remove());
          isListening = false;
          void applyAudioMode().then(release); // else an iPhone goes on sounding as in a call
          end(hasResult ? undefined : "nothing");
        }),
      ];
    });
    takeAudioFocus(stop);
    // iPhones know a language by its country alone.
    phone.start({ lang: isAndroid ? language : `${language}-IN`, maxAlternatives: MAX_ALTERNATIVES });
  }
  start().catch(() => end("unavailable"));

  return {
    stop,
    cancel() {
      isOver = true;
      if (isListening) phone.abort();
    },
  };
}

/** Android asks for the microphone when the search opens; iPhones ask when it is first used. */
export async function requestMicrophonePermission(): Promise<void> {
  if (isAndroid) await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.RECORD_AUDIO);
}
