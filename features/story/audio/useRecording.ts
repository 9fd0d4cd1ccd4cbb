import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { openRecording, type Recording, type RecordingState } from "../../../platform/sound/recording";

const silent: RecordingState = { isPlaying: false, isLoading: false, isFailed: false, position: 0, duration: 0 };

/** A sound file that is fetched when it is first played. It pauses while another screen hides its controls. */
export function useRecording(address: string) {
  const isFocused = useIsFocused();
  const [state, setState] = useState(silent);
  const opened = useRef<Promise<Recording>>(undefined);

  /** Does something with the recording, once it is open. */
  const ask = (work: (recording: Recording) => void) =>
    void opened.current?.then(work, () => setState({ ...silent, isFailed: true }));

  useEffect(() => {
    if (!isFocused)
      void opened.current?.then(
        (recording) => recording.pause(),
        () => undefined,
      );
  }, [isFocused]);
  useEffect(
    () => () =>
      void opened.current?.then(
        (recording) => recording.close(),
        () => undefined,
      ),
    [],
  );

  return {
    ...state,
    play() {
      if (state.isFailed) {
        ask((recording) => recording.close());
        opened.current = undefined;
      }
      if (!opened.current) setState({ ...silent, isLoading: true });
      opened.current ??= openRecording(address, setState);
      ask((recording) => recording.play());
    },
    pause: () => ask((recording) => recording.pause()),
    seek: (seconds: number) => ask((recording) => recording.seek(Math.min(state.duration, Math.max(0, seconds)))),
  };
}
