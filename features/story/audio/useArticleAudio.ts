import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { openAudioClip, type AudioClip, type AudioClipState } from "../../../platform/sound/openAudioClip";

const idleState: AudioClipState = { isPlaying: false, isLoading: false, isFailed: false, position: 0, duration: 0 };

/** Does nothing if the audio has never been played or failed to load. */
const ifOpened = (opened: Promise<AudioClip> | undefined, work: (recording: AudioClip) => void) =>
  void opened?.then(work, () => undefined);

/** Plays an audio file, which only loads when the user presses play. Pauses when another screen opens. */
export function useArticleAudio(url: string) {
  const isFocused = useIsFocused();
  const [state, setState] = useState(idleState);
  const opened = useRef<Promise<AudioClip>>(undefined);

  const runOrFail = (work: (recording: AudioClip) => void) =>
    void opened.current?.then(work, () => setState({ ...idleState, isFailed: true }));

  useEffect(() => {
    if (!isFocused) ifOpened(opened.current, (recording) => recording.pause());
  }, [isFocused]);
  useEffect(() => () => ifOpened(opened.current, (recording) => recording.close()), []);

  return {
    ...state,
    play() {
      if (state.isFailed) {
        ifOpened(opened.current, (recording) => recording.close());
        opened.current = undefined;
      }
      if (!opened.current) setState({ ...idleState, isLoading: true });
      opened.current ??= openAudioClip(url, setState);
      runOrFail((recording) => recording.play());
    },
    pause: () => runOrFail((recording) => recording.pause()),
    seek: (seconds: number) => runOrFail((recording) => recording.seek(Math.min(state.duration, Math.max(0, seconds)))),
  };
}
