import type * as native from "./speech";
import { takeAudioFocus } from "./takeAudioFocus";

/** The part of the browser's `SpeechRecognition` that is used here. */
interface Recognition {
  lang: string;
  maxAlternatives: number;
  onstart: () => void;
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void;
  onerror: (event: { error: string }) => void;
  onend: () => void;
  start: () => void;
  stop: () => void;
  abort: () => void;
}
/** The browser's `window`. Some browsers only have the prefixed name. */
type WindowWithSpeechRecognition = Partial<
  Record<"SpeechRecognition" | "webkitSpeechRecognition", new () => Recognition>
>;

/** Maximum number of transcripts for the same words. The recognizer returns several if it isn't sure. */
const MAX_TRANSCRIPTS = 5;
const failuresByError: Readonly<Record<string, native.SpeechFailure>> = {
  "not-allowed": "refused",
  "no-speech": "nothing",
};

export const recognizeSpeech = ((language, { onStart, onResult, onEnd }) => {
  const { SpeechRecognition, webkitSpeechRecognition } = window as WindowWithSpeechRecognition;
  const Recognizer = SpeechRecognition ?? webkitSpeechRecognition;
  if (!Recognizer) {
    onEnd("unavailable");
    return { stop: () => undefined, cancel: () => undefined };
  }
  const recognizer = new Recognizer();
  /** Passed to `onEnd`. "nothing" means that no speech was recognized, undefined means success. */
  let failure: native.SpeechFailure | undefined = "nothing";
  let hasEnded = false;
  const stop = () => recognizer.stop();
  Object.assign(recognizer, {
    lang: language,
    maxAlternatives: MAX_TRANSCRIPTS,
    onstart() {
      takeAudioFocus(stop);
      if (!hasEnded) onStart();
    },
    onresult({ results }) {
      failure = undefined;
      if (!hasEnded) onResult(Array.from(results[0] ?? [], ({ transcript }) => transcript));
    },
    onerror({ error }) {
      failure = failuresByError[error] ?? "unavailable";
    },
    onend: () => hasEnded || onEnd(failure),
  } satisfies Partial<Recognition>);
  recognizer.start();
  return {
    stop,
    cancel() {
      hasEnded = true;
      recognizer.abort();
    },
  };
}) satisfies typeof native.recognizeSpeech;

/** Browsers request the permission when the microphone is first used. */
export const requestMicrophonePermission = (async () => undefined) satisfies typeof native.requestMicrophonePermission;
