import { useEffect, useState, type Ref } from "react";
import { StyleSheet, View } from "react-native";

import { BASE_URL, EMBED_FRAMES_BASE_URL } from "../../data/config/settings";
import { useOnline } from "../../data/state/useOnline";
import { getField } from "../../data/store/plainObject";
import { useFocused } from "../../data/store/useFocused";
import { EmbedFrame, type FrameHandle, type FrameSource } from "../../platform/screen/EmbedFrame";
import { useSpacing } from "../../theme/useSpacing";
import { ActivityIndicator } from "../ActivityIndicator";
import { SkeletonPlaceholder } from "../loading/SkeletonPlaceholder";
import { EmbedError } from "./EmbedError";
import { frameScript } from "./frameScript";

/** Until a page has told its own; from another address, a browser's never does. */
const DEFAULT_HEIGHT = { html: 200, uri: 400 };
/** A higher page scrolls in itself: phones can't draw much more. */
const MAX_HEIGHT = 6000;
/** How long a page may show nothing before it counts as failed. */
const LOAD_TIMEOUT_MS = 20_000;

/** Most pages expect paper behind them; films, the dark. */
const backgrounds = { paper: { page: "#fff", ink: "#1f2429" }, film: { page: "#000", ink: "#fff" } };

interface FrameProps {
  ref?: Ref<FrameHandle>;
  source: FrameSource;
  /** What the screen reader calls it. */
  title: string;
  background?: keyof typeof backgrounds;
  /** The page is the app's own, and says when there is something to see. */
  sendsOwnEvents?: boolean;
  /** Whatever else the page tells. */
  onPageMessage?: (message: unknown) => void;
}

const parseMessage = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

const skeletonWidths = ["70%", "90%", "50%"] as const;

function LoadingPlaceholder({ isFilm }: { isFilm: boolean }) {
  const { space } = useSpacing();
  return isFilm ? (
    <ActivityIndicator color="#fff" size={28} />
  ) : (
    <SkeletonPlaceholder>
      {skeletonWidths.map((width) => (
        <SkeletonPlaceholder.Item key={width} width={width} height={space.lg} margin={space.sm} />
      ))}
    </SkeletonPlaceholder>
  );
}

/** The page, and until there is something to see, why there isn't. */
function Frame(props: FrameProps & { onHeightChange: (height: number) => void }) {
  const { background = "paper", sendsOwnEvents, onPageMessage, onHeightChange: onHeight, ...frame } = props;
  const isOnline = useOnline();
  const [stage, setStage] = useState<"loading" | "shown" | "failed">("loading");
  const [attempt, setAttempt] = useState(0);
  const { page, ink } = backgrounds[background];
  const isShown = stage === "shown";
  const isLoading = isOnline && stage === "loading";
  // Once the connection is back, what had failed loads anew.
  if (!isOnline && stage === "failed") setStage("loading");

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setStage("failed"), LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, attempt]);

  const handleMessage = (text: string) => {
    const message = parseMessage(text);
    const type = getField(message, "type");
    const height = getField(message, "height");
    if (type === "shown") setStage("shown");
    else if (type === "failed") setStage((current) => (current === "shown" ? current : "failed"));
    else if (type === "setHeight" && typeof height === "number" && height > 0) onHeight(height);
    else onPageMessage?.(message);
  };
  return (
    <View style={[styles.fill, { backgroundColor: page }]}>
      {isOnline || isShown ? (
        <EmbedFrame
          key={attempt}
          {...frame}
          origin={EMBED_FRAMES_BASE_URL}
          referrer={BASE_URL}
          script={sendsOwnEvents ? undefined : frameScript}
          onMessage={handleMessage}
          onLoad={() => "uri" in frame.source && setStage("shown")}
          onError={() => setStage("failed")}
        />
      ) : null}
      {isShown ? null : (
        <View style={[StyleSheet.absoluteFill, styles.centred, { backgroundColor: page }]}>
          {isLoading ? (
            <LoadingPlaceholder isFilm={background === "film"} />
          ) : (
            <EmbedError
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
  aspectRatio?: number;
  /** What such pages mostly become: less moves when one has told its height. */
  initialHeight?: number;
}

/**
 * A page of another service within a screen. While another screen lies over it, it is taken out, and keeps its room.
 * When the connection goes, it stays; if it wasn't there, it loads once the connection is back.
 */
export function Embed({ height, aspectRatio, initialHeight, ...frame }: EmbedProps) {
  const isFocused = useFocused();
  const [pageHeight, setPageHeight] = useState(
    initialHeight ?? ("uri" in frame.source ? DEFAULT_HEIGHT.uri : DEFAULT_HEIGHT.html),
  );
  return (
    <View style={[styles.room, aspectRatio ? { aspectRatio } : { height: height ?? Math.min(MAX_HEIGHT, pageHeight) }]}>
      {isFocused ? <Frame {...frame} onHeightChange={setPageHeight} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { overflow: "hidden" },
  fill: { flex: 1 },
  centred: { justifyContent: "center" },
});
