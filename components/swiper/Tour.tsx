import { useRef, useState, type ComponentType, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { Button } from "../Button";
import { ContainerView } from "../ContainerView";
import { Press } from "../Press";
import { PageDots } from "./PageDots";
import { Swiper, type SwiperHandle } from "./Swiper";
import { TourPage, type TourPageProps } from "./TourPage";

interface TourProps {
  pages: readonly TourPageProps[];
  /** What is drawn on the way out, at the top of every page. */
  skip: ReactNode;
  /** From any page, and at the end. */
  onLeave: () => void;
  /** Where leaving leads, for the screen reader. */
  leaveHint: string;
  /** Stands over the pages. Its `onBack` turns back, and tells whether there was a page to turn to. */
  Over?: ComponentType<{ onBack: () => boolean }>;
}

/** Pages with a picture and a few words each, to be turned one after the other. */
export function Tour({ pages, skip, onLeave, leaveHint, Over }: TourProps) {
  const { space, touch } = useRhythm();
  const pager = useRef<SwiperHandle>(null);
  const [page, setPage] = useState(0);

  const turnTo = (next: number) => pager.current?.turnTo(next);
  const turnBack = () => {
    if (page > 0) turnTo(page - 1);
    return page > 0;
  };

  return (
    <ContainerView>
      <Press
        accessibilityLabel="Skip"
        accessibilityHint={leaveHint}
        onPress={onLeave}
        style={[styles.skip, { minHeight: touch, paddingHorizontal: space.edge }]}
      >
        {skip}
      </Press>
      <Swiper ref={pager} isWide guide="none" onTurn={setPage} style={styles.pager}>
        {pages.map((each) => (
          <TourPage key={each.picture} {...each} />
        ))}
      </Swiper>
      <View style={[styles.foot, { paddingHorizontal: space.edge, paddingVertical: space.near }]}>
        <PageDots tone="accent" count={pages.length} page={page} onTurn={turnTo} />
        <View style={styles.button}>
          {page === pages.length - 1 ? (
            <Button fullWidth value="Get Started" accessibilityHint={leaveHint} onClick={onLeave} />
          ) : (
            <Button fullWidth value="Next" accessibilityHint="Shows the next page" onClick={() => turnTo(page + 1)} />
          )}
        </View>
      </View>
      {Over ? <Over onBack={turnBack} /> : null}
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  skip: { alignSelf: "flex-end", justifyContent: "center" },
  pager: { flex: 1 },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  button: { width: 125 },
});
