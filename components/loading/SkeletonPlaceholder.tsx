import { LinearGradient } from "expo-linear-gradient";
import {
  Children,
  createContext,
  isValidElement,
  useContext,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { LoopingAnimation } from "../../platform/screen/LoopingAnimation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

const HIGHLIGHT_DURATION_MS = 1200;

type ItemProps = PropsWithChildren<ViewStyle>;
/** Placeholder box. Its props are its style. */
const Item = ({ children, ...style }: ItemProps) => <View style={style}>{children}</View>;
Item.displayName = "SkeletonPlaceholderItem";

/** View that contains all boxes of a skeleton. Each box measures its position in this view. */
const SkeletonViewContext = createContext<View | null>(null);

/** Grey box. A highlight moves across the whole skeleton, and each box renders its own part of the highlight. */
function SkeletonBox({ style }: { style: StyleProp<ViewStyle> }) {
  const skeletonView = useContext(SkeletonViewContext);
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const isMotionOff = useMotionOff();
  const box = useRef<View>(null);
  const [left, setLeft] = useState<number>();

  const measure = () => {
    if (skeletonView) box.current?.measureLayout(skeletonView, setLeft, () => setLeft(0));
  };
  const highlight = colors.secondaryLoader;
  const transparentHighlight = `${highlight}00`;

  return (
    <View ref={box} onLayout={measure} style={[style, styles.box, { backgroundColor: colors.loaderBg }]}>
      {left === undefined || isMotionOff ? null : (
        <LoopingAnimation
          property="translateX"
          values={[-width - left, width - left]}
          duration={HIGHLIGHT_DURATION_MS}
          style={[styles.highlight, { width }]}
        >
          <LinearGradient
            colors={[transparentHighlight, highlight, transparentHighlight]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fill}
          />
        </LoopingAnimation>
      )}
    </View>
  );
}

function renderBoxes(children: ReactNode): ReactNode {
  return Children.map(children, (child) => {
    if (!isValidElement<{ style?: StyleProp<ViewStyle>; children?: ReactNode }>(child)) return null;
    const { children: childContent, ...childProps } = child.props;
    const style = child.type === Item ? (childProps as ViewStyle) : childProps.style;
    if (Children.count(childContent)) return <View style={style}>{renderBoxes(childContent)}</View>;
    return <SkeletonBox style={style} />;
  });
}

/** Renders animated grey boxes in the layout of its children. Screen readers only announce that content is loading. */
export function SkeletonPlaceholder({ children }: PropsWithChildren) {
  const [skeletonView, setSkeletonView] = useState<View | null>(null);
  return (
    <View ref={setSkeletonView} accessible accessibilityRole="progressbar" accessibilityLabel="Loading, please wait">
      <SkeletonViewContext value={skeletonView}>{renderBoxes(children)}</SkeletonViewContext>
    </View>
  );
}
SkeletonPlaceholder.Item = Item;

const styles = StyleSheet.create({
  box: { overflow: "hidden" },
  highlight: { position: "absolute", top: 0, bottom: 0, left: 0 },
  fill: { flex: 1 },
});
