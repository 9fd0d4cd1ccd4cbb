import { useRef } from "react";
import { FlatList, type ListRenderItem } from "react-native";

import type { RowProps } from "../../components/collection/RowProps";
import { HomeHeader } from "../../components/header/HomeHeader";
import { Row } from "../../components/list/Row";
import { Unhurried } from "../../components/list/Unhurried";
import { useRefreshControl } from "../../components/loading/useRefreshControl";
import { useBackToTop } from "../../components/useBackToTop";
import type { CmsCollection } from "../../data/records/collection";
import { useOnline } from "../../data/state/useOnline";
import { lookUp } from "../../data/utilities/lookUp";
import { getCollectionList } from "../../data/utilities/stories";
import { drawnAhead } from "../../platform/screen/drawnAhead";
import { keptPlace } from "../../platform/screen/keptPlace";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Promotions } from "./Promotions";
import { templateFor } from "./templateOptions";
import { WithHomeScreenStates } from "./WithHomeScreenStates";

interface HomeLayoutProps extends Pick<RowProps, "onCardPress" | "onPlay" | "onTitlePress"> {
  homeCollection: Partial<CmsCollection>;
  childCollections: Readonly<Record<string, CmsCollection>>;
  loader: boolean;
  isRefresh: boolean;
  onRefresh: () => void;
}

export function HomeLayout({
  homeCollection,
  childCollections,
  loader,
  isRefresh,
  onRefresh,
  ...presses
}: HomeLayoutProps) {
  const { isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const isOnline = useOnline();
  const list = useRef<FlatList>(null);
  useBackToTop((animated) => list.current?.scrollToOffset({ offset: 0, animated }));

  const rows = getCollectionList(homeCollection);
  const isWaiting = loader && (isOnline || !rows.length);
  const refreshControl = useRefreshControl({ refreshing: isRefresh, onRefresh });

  const drawRow: ListRenderItem<CmsCollection> = ({ item, index }) => {
    const { Component } = templateFor(item["associated-metadata"]?.layout);
    const data = lookUp(childCollections, item.slug);
    const row = <Component key={item.id} collection={item} data={data} isFirst={!index} {...presses} />;
    return index ? <Unhurried>{row}</Unhurried> : row;
  };

  return (
    <>
      <HomeHeader search />
      <FlatList
        ref={list}
        data={isWaiting ? [] : rows}
        keyExtractor={({ slug }) => slug}
        renderItem={(info) => <Row {...info} draw={drawRow} />}
        ListHeaderComponent={Promotions}
        ListEmptyComponent={<WithHomeScreenStates loading={isWaiting} onRefresh={onRefresh} />}
        refreshControl={refreshControl}
        {...keptPlace}
        // The first row fills a screen. The others follow in small steps: a finger that scrolls at once is not held up.
        initialNumToRender={1}
        maxToRenderPerBatch={4}
        windowSize={drawnAhead(isLandscape)}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ flexGrow: 1, paddingBottom: space.part * 3 }}
      />
    </>
  );
}
