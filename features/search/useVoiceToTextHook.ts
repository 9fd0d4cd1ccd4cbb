import { useEffect, useEffectEvent, useRef, useState } from "react";

import { errorToast } from "../../data/state/toasts";
import type { TextKey } from "../../i18n/TextKey";
import { useTranslation } from "../../i18n/useTranslation";
import { recognizeSpeech, type SpeechSession, type SpeechFailure } from "../../platform/sound/speech";

const failureMessages = {
  refused: "search:micRefused",
  nothing: "search:nothingHeard",
  unavailable: "search:noRecognition",
} as const satisfies Record<SpeechFailure, TextKey>;

/** Converts speech to text. Calls `onRecognized` with the most likely result, and returns all of them as `results`. */
export function useVoiceToTextHook({ onRecognized }: { onRecognized: (text: string) => void }) {
  const { t, language } = useTranslation();
  const [started, setStarted] = useState(false);
  const [results, setResults] = useState<readonly string[]>([]);
  const session = useRef<SpeechSession>(undefined);

  const _cancelRecognizing = () => {
    session.current?.cancel();
    session.current = undefined;
    setStarted(false);
  };
  const _startRecognizing = () => {
    _cancelRecognizing();
    session.current = recognizeSpeech(language === "hi" ? "hi" : "en", {
      onStart: () => setStarted(true),
      onResult: setResults,
      onEnd(failure) {
        setStarted(false);
        if (failure) errorToast(t(failureMessages[failure]));
      },
    });
  };
  useEffect(() => () => session.current?.cancel(), []);

  const handleResult = useEffectEvent(onRecognized);
  useEffect(() => {
    if (results.length) handleResult(results[0] ?? "");
  }, [results]);

  return {
    started,
    results,
    setResults,
    _startRecognizing,
    _stopRecognizing: () => session.current?.stop(),
    _cancelRecognizing,
  };
}
