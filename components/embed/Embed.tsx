import { useEffect, useState, type Ref } from "react";
import { StyleSheet, View } from "react-native";

import { BASE_URL, EMBED_FRAMES_BASE_URL } from "../../data/config/settings";
import { useOnline } from "../../data/state/useOnline";
import { own } from "../../data/store/fields";
import { useFocused } from "../../data/store/useFocused";
import { EmbedFrame, type FrameHandle, type FrameSource } from "../../platform/screen/EmbedFrame";
import { useRhythm } from "../../theme/useRhythm";
import { ActivityIndicator } from "../ActivityIndicator";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";
import { frameScript } from "./frameScript";
import { MissingPage } from "./MissingPage";

/** Until a page has told its own; from another address, a browser's never does. */
const USUAL_HEIGHT = { html: 200, uri: 400 };
/** A higher page scrolls in itself: phones can't draw much more. */
const GREATEST_HEIGHT = 6000;
/** How long a page may show nothing before it counts as failed. */
const PATIENCE = 20_000;

/** Most pages expect paper behind them; films, the dark. */
const grounds = { paper: { page: "#fff", ink: "#1f2429" }, film: { page: "#000", ink: "#fff" } };

interface FrameProps {
  ref?: Ref<FrameHandle>;
  source: FrameSource;
  /** What the screen reader calls it. */
  title: string;
  ground?: keyof typeof grounds;
  /** The page is the app's own, and says when there is something to see. */
  tellsItself?: boolean;
  /** Whatever else the page tells. */
  onTold?: (message: unknown) => void;
}

const readMessage = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const lines = ["70%", "90%", "50%"] as const;

function Waiting({ isFilm }: { isFilm: boolean }) {
  const { space } = useRhythm();
  return isFilm ? (
    <ActivityIndicator color="#fff" size={28} />
  ) : (
    <SkeletonPlaceholder>
      {lines.map((width) => (
        <SkeletonPlaceholder.Item key={width} width={width} height={space.edge} margin={space.near} />
      ))}
    </SkeletonPlaceholder>
  );
}

/** The page, and until there is something to see, why there isn't. */
function Frame(props: FrameProps & { onHeight: (height: number) => void }) {
  const { ground = "paper", tellsItself, onTold, onHeight, ...frame } = props;
  const isOnline = useOnline();
  const [stage, setStage] = useState<"loading" | "shown" | "failed">("loading");
  const [attempt, setAttempt] = useState(0);
  const { page, ink } = grounds[ground];
  const isShown = stage === "shown";
  const isLoading = isOnline && stage === "loading";
  // Once the connection is back, what had failed loads anew.
  if (!isOnline && stage === "failed") setStage("loading");

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setStage("failed"), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading, attempt]);

  const hear = (text: string) => {
    const message = readMessage(text);
    const type = own(message, "type");
    const height = own(message, "height");
    if (type === "shown") setStage("shown");
    else if (type === "failed") setStage((held) => (held === "shown" ? held : "failed"));
    else if (type === "setHeight" && typeof height === "number" && height > 0) onHeight(height);
    else onTold?.(message);
  };
  return (
    <View style={[styles.fill, { backgroundColor: page }]}>
      {isOnline || isShown ? (
        <EmbedFrame
          key={attempt}
          {...frame}
          origin={EMBED_FRAMES_BASE_URL}
          site={BASE_URL}
          script={tellsItself ? undefined : frameScript}
          onMessage={hear}
          onLoad={() => "uri" in frame.source && setStage("shown")}
          onFailed={() => setStage("failed")}
        />
      ) : null}
      {isShown ? null : (
        <View style={[StyleSheet.absoluteFill, styles.centred, { backgroundColor: page }]}>
          {isLoading ? (
            <Waiting isFilm={ground === "film"} />
          ) : (
            <MissingPage
              color={ink}
              onRefresh={() => {
                setAttempt(attempt + 1);
                setStage("loading");
              }}
            />
          )}
        </View>
      )}
    </View>
  );
}

interface EmbedProps extends FrameProps {
  /** In points, or by its shape: width to height. Otherwise it becomes as high as the page. */
  height?: number;
  shape?: number;
  /** What such pages mostly become: less moves when one has told its height. */
  usualHeight?: number;
}

/**
 * A page of another service within a screen. While another screen lies over it, it is taken out, and keeps its room.
 * When the connection goes, it stays; if it wasn't there, it loads once the connection is back.
 */
export function Embed({ height, shape, usualHeight, ...frame }: EmbedProps) {
  const isFocused = useFocused();
  const [pageHeight, setPageHeight] = useState(
    usualHeight ?? ("uri" in frame.source ? USUAL_HEIGHT.uri : USUAL_HEIGHT.html),
  );
  return (
    <View
      style={[
        styles.room,
        shape ? { aspectRatio: shape } : { height: height ?? Math.min(GREATEST_HEIGHT, pageHeight) },
      ]}
    >
      {isFocused ? <Frame {...frame} onHeight={setPageHeight} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { overflow: "hidden" },
  fill: { flex: 1 },
  centred: { justifyContent: "center" },
});
