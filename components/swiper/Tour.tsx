import { useRef, useState, type ComponentType, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { Button } from "../Button";
import { ContainerView } from "../ContainerView";
import { PressableOpacity } from "../PressableOpacity";
import { PageDots } from "./PageDots";
import { Swiper, type SwiperHandle } from "./Swiper";
import { TourPage, type TourPageProps } from "./TourPage";

interface TourProps {
  pages: readonly TourPageProps[];
  skipButtonContent: ReactNode;
  /** Called by the skip button, and by the button on the last page. */
  onExit: () => void;
  /** Accessibility hint of both buttons. */
  exitHint: string;
  /**
   * Asks for confirmation before the system's back button closes the app. Calls `onBack` first, which opens the
   * previous page, or returns false on the first page.
   */
  CloseAppDialog?: ComponentType<{ onBack: () => boolean }>;
}

/** Full-screen introduction with several pages. Each has an image and a short text. */
export function Tour({ pages, skipButtonContent, onExit, exitHint, CloseAppDialog }: TourProps) {
  const { space, scale, minTouchSize } = useSpacing();
  const swiper = useRef<SwiperHandle>(null);
  const [page, setPage] = useState(0);

  const goToPage = (targetPage: number) => swiper.current?.goToPage(targetPage);
  const goBack = () => {
    if (page > 0) goToPage(page - 1);
    return page > 0;
  };

  return (
    <ContainerView>
      <PressableOpacity
        accessibilityLabel="Skip"
        accessibilityHint={exitHint}
        onPress={onExit}
        style={[styles.skip, { minHeight: minTouchSize, paddingHorizontal: space.lg }]}
      >
        {skipButtonContent}
      </PressableOpacity>
      <Swiper ref={swiper} isFullWidth indicator="none" onPageChange={setPage} style={styles.swiper}>
        {pages.map((pageProps) => (
          <TourPage key={pageProps.image} {...pageProps} />
        ))}
      </Swiper>
      <View style={[styles.footer, { paddingHorizontal: space.lg, paddingVertical: space.sm }]}>
        <PageDots tone="accent" count={pages.length} page={page} onPageChange={goToPage} />
        <View style={{ minWidth: scale(125) }}>
          {page === pages.length - 1 ? (
            <Button fullWidth value="Get Started" accessibilityHint={exitHint} onClick={onExit} />
          ) : (
            <Button fullWidth value="Next" accessibilityHint="Shows the next page" onClick={() => goToPage(page + 1)} />
          )}
        </View>
      </View>
      {CloseAppDialog ? <CloseAppDialog onBack={goBack} /> : null}
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  skip: { alignSelf: "flex-end", justifyContent: "center" },
  swiper: { flex: 1 },
  footer: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
