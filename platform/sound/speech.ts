import { PermissionsAndroid, Platform } from "react-native";

/** Why nothing came of it: the microphone was refused, no word was understood, or the phone offers no recognition. */
export type SpeechFailure = "refused" | "nothing" | "unavailable";

interface Hearing {
  /** The phone listens. */
  onStart: () => void;
  /** What was said, in several readings, the likeliest first. */
  onResult: (readings: readonly string[]) => void;
  /** Always the last to come, unless the attempt was cancelled. */
  onEnd: (failure?: SpeechFailure) => void;
}

export interface Listening {
  /** What was heard so far still counts. */
  stop: () => void;
  cancel: () => void;
}

const READINGS = 5;
const failures: Readonly<Record<string, SpeechFailure>> = {
  "not-allowed": "refused",
  "no-speech": "nothing",
  "speech-timeout": "nothing",
};

/** The recognizer is one for the whole phone: an attempt waits until the one before has let go of it. */
let released: Promise<unknown> = Promise.resolve();

/** Listens to one utterance in the language. */
export function listen(language: string, { onStart, onResult, onEnd }: Hearing): Listening {
  let recognizer: typeof import("expo-speech-recognition").ExpoSpeechRecognitionModule | undefined;
  let isOver = false;
  let hasResult = false;

  const end = (failure?: SpeechFailure) => {
    if (!isOver) onEnd(failure);
    isOver = true;
  };

  async function start() {
    await released;
    const { ExpoSpeechRecognitionModule: phone } = await import("expo-speech-recognition");
    if (!phone.isRecognitionAvailable()) return end("unavailable");
    if (!(await phone.requestPermissionsAsync()).granted) return end("refused");
    if (isOver) return;

    recognizer = phone;
    released = new Promise<void>((release) => {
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
          release();
          end(hasResult ? undefined : "nothing");
        }),
      ];
    });
    phone.start({ lang: language, maxAlternatives: READINGS });
  }
  start().catch(() => end("unavailable"));

  return {
    stop: () => recognizer?.stop(),
    cancel() {
      isOver = true;
      recognizer?.abort();
    },
  };
}

/** Android asks for the microphone when the search opens; iPhones ask when it is first used. */
export async function askForMicrophone(): Promise<void> {
  if (Platform.OS === "android") await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.RECORD_AUDIO);
}
