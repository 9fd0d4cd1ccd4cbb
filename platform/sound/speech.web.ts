import type { askForMicrophone as phoneAsk, listen as phoneListen, SpeechFailure } from "./speech";
import { takeOver } from "./takeOver";

/** What browsers have of it, some under a name of their own. */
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
type Browser = Partial<Record<"SpeechRecognition" | "webkitSpeechRecognition", new () => Recognition>>;

const READINGS = 5;
const failures: Readonly<Record<string, SpeechFailure>> = { "not-allowed": "refused", "no-speech": "nothing" };

export const listen = ((language, { onStart, onResult, onEnd }) => {
  const { SpeechRecognition, webkitSpeechRecognition } = window as Browser;
  const Recognizer = SpeechRecognition ?? webkitSpeechRecognition;
  if (!Recognizer) {
    onEnd("unavailable");
    return { stop: () => undefined, cancel: () => undefined };
  }
  const recognizer = new Recognizer();
  let failure: SpeechFailure | undefined = "nothing";
  let isOver = false;
  const stop = () => recognizer.stop();
  Object.assign(recognizer, {
    lang: language,
    maxAlternatives: READINGS,
    onstart() {
      takeOver(stop);
      if (!isOver) onStart();
    },
    onresult({ results }) {
      failure = undefined;
      if (!isOver) onResult(Array.from(results[0] ?? [], ({ transcript }) => transcript));
    },
    onerror({ error }) {
      failure = failures[error] ?? "unavailable";
    },
    onend: () => isOver || onEnd(failure),
  } satisfies Partial<Recognition>);
  recognizer.start();
  return {
    stop,
    cancel() {
      isOver = true;
      recognizer.abort();
    },
  };
}) satisfies typeof phoneListen;

/** A browser asks when the microphone is first used. */
export const askForMicrophone = (async () => undefined) satisfies typeof phoneAsk;
