import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { openRecording, type Recording, type RecordingState } from "../../../platform/sound/recording";

const silent: RecordingState = { isPlaying: false, isLoading: false, isFailed: false, position: 0, duration: 0 };

/** Does something with a recording, unless it never opened. */
const quietly = (opened: Promise<Recording> | undefined, work: (recording: Recording) => void) =>
  void opened?.then(work, () => undefined);

/** A sound file that is fetched when it is first played. It pauses while another screen hides its controls. */
export function useRecording(address: string) {
  const isFocused = useIsFocused();
  const [state, setState] = useState(silent);
  const opened = useRef<Promise<Recording>>(undefined);

  const ask = (work: (recording: Recording) => void) =>
    void opened.current?.then(work, () => setState({ ...silent, isFailed: true }));

  useEffect(() => {
    if (!isFocused) quietly(opened.current, (recording) => recording.pause());
  }, [isFocused]);
  useEffect(() => () => quietly(opened.current, (recording) => recording.close()), []);

  return {
    ...state,
    play() {
      if (state.isFailed) {
        quietly(opened.current, (recording) => recording.close());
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
