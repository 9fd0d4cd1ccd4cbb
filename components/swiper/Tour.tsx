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
  /** What is drawn on the way out, at the top of every page. */
  skip: ReactNode;
  /** From any page, and at the end. */
  onExit: () => void;
  /** Where leaving leads, for the screen reader. */
  exitHint: string;
  /** Stands over the pages. Its `onBack` turns back, and tells whether there was a page to turn to. */
  Overlay?: ComponentType<{ onBack: () => boolean }>;
}

/** Pages with a picture and a few words each, to be turned one after the other. */
export function Tour({ pages, skip, onExit, exitHint, Overlay }: TourProps) {
  const { space, minTouchSize } = useSpacing();
  const pager = useRef<SwiperHandle>(null);
  const [page, setPage] = useState(0);

  const goToPage = (next: number) => pager.current?.goToPage(next);
  const turnBack = () => {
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
        {skip}
      </PressableOpacity>
      <Swiper ref={pager} isFullWidth indicator="none" onPageChange={setPage} style={styles.pager}>
        {pages.map((each) => (
          <TourPage key={each.image} {...each} />
        ))}
      </Swiper>
      <View style={[styles.foot, { paddingHorizontal: space.lg, paddingVertical: space.sm }]}>
        <PageDots tone="accent" count={pages.length} page={page} onPageChange={goToPage} />
        <View style={styles.button}>
          {page === pages.length - 1 ? (
            <Button fullWidth value="Get Started" accessibilityHint={exitHint} onClick={onExit} />
          ) : (
            <Button fullWidth value="Next" accessibilityHint="Shows the next page" onClick={() => goToPage(page + 1)} />
          )}
        </View>
      </View>
      {Overlay ? <Overlay onBack={turnBack} /> : null}
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  skip: { alignSelf: "flex-end", justifyContent: "center" },
  pager: { flex: 1 },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  button: { width: 125 },
});
