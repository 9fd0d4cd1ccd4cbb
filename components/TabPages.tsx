import { useEffect, useRef, useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

import { hiddenTabStyle } from "../platform/screen/hiddenTabStyle";
import { useMotionOff } from "../theme/useMotionOff";

interface TabPagesProps {
  pages: readonly ReactNode[];
  activeIndex: number;
  onPageChange: (page: number) => void;
}

/** Pages that a swipe turns as well. Each is made when it first comes to the front, and kept. */
export function TabPages({ pages, activeIndex, onPageChange }: TabPagesProps) {
  const isMotionOff = useMotionOff();
  const strip = useRef<ScrollView>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [opened, setOpened] = useState<readonly number[]>([activeIndex]);
  const [isMoving, setIsMoving] = useState(false);
  if (!opened.includes(activeIndex)) setOpened([...opened, activeIndex]);

  const at = useRef(0);
  useEffect(() => {
    const isNew = at.current !== activeIndex;
    at.current = activeIndex;
    strip.current?.scrollTo({ x: activeIndex * width, animated: isNew && !isMotionOff });
  }, [activeIndex, width, isMotionOff]);

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIsMoving(false);
    const page = Math.round(nativeEvent.contentOffset.x / width);
    if (page === activeIndex) return;
    at.current = page;
    onPageChange(page);
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onScrollBeginDrag={() => setIsMoving(true)}
      onMomentumScrollEnd={settle}
      style={styles.strip}
    >
      {pages.map((page, index) => {
        const isFront = index === activeIndex;
        return (
          <View
            key={index}
            accessibilityElementsHidden={!isFront}
            importantForAccessibility={isFront ? "auto" : "no-hide-descendants"}
            style={[{ width, height }, !isFront && !isMoving && hiddenTabStyle]}
          >
            {width && opened.includes(index) ? page : null}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flex: 1 } });
