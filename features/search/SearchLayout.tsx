import { useEffect, useRef } from "react";
import { StyleSheet, View, type FlatList } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { GetIcon } from "../../components/icons/GetIcon";
import { LongList } from "../../components/list/LongList";
import { OptionsMenu } from "../../components/overlay/OptionsMenu";
import type { PlayStoryHandler } from "../../components/story/StoryPlayButton";
import { StoryRow } from "../../components/story/StoryRow";
import { Text } from "../../components/text/Text";
import type { CmsStory } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { RecentlyOpenedStories } from "./RecentlyOpenedStories";
import { SearchBar } from "./SearchBar";
import { SpeechAlternatives } from "./SpeechAlternatives";
import type { useGlobalStorySearchHook } from "./useGlobalStorySearchHook";
import type { RecentlyOpenedStory, useRecentlySearchedStoriesHook } from "./useRecentlySearchedStoriesHook";
import type { useVoiceToTextHook } from "./useVoiceToTextHook";

type StorySearch = ReturnType<typeof useGlobalStorySearchHook>;

const sortOptions = [
  { key: "latest-published", text: "search:latest" },
  { key: "score", text: "search:rating" },
] as const;

/** Shows the number of results, and a menu to sort them. */
function ResultSummary({ search }: { search: StorySearch }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const { items = [], total = items.length } = search.searchResult.data;
  const options = sortOptions.map(({ key, text }) => ({ key, label: t(text) }));
  const selectedLabel = options.find(({ key }) => key === search.sortBy)?.label ?? t("textinput:SortBy");
  return (
    <View style={[styles.summary, { paddingHorizontal: space.lg, gap: space.sm }]}>
      <Text variant="regular.h8" tone="quiet">
        {t("search:shown", { n: items.length, total })}
      </Text>
      <OptionsMenu label={selectedLabel} options={options} onSelect={search.setSortBy}>
        {(isOpen) => (
          <>
            <Text variant="medium.h8" style={{ marginRight: space.xs }}>
              {selectedLabel}
            </Text>
            {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.ACCENT.accent11, 12)}
          </>
        )}
      </OptionsMenu>
    </View>
  );
}

interface SearchLayoutProps {
  search: StorySearch;
  /** Stories that the user has opened from search results, and functions that change this list. */
  openedStoryHistory: ReturnType<typeof useRecentlySearchedStoriesHook>;
  voiceInput: ReturnType<typeof useVoiceToTextHook>;
  onCardPress: (story: CmsStory) => void;
  onPlay: PlayStoryHandler;
  /** Opens a story that the user has already opened from earlier search results. */
  onRecentCardPress: (story: RecentlyOpenedStory) => void;
}

export function SearchLayout({
  search,
  openedStoryHistory,
  voiceInput,
  onCardPress,
  onPlay,
  onRecentCardPress,
}: SearchLayoutProps) {
  const { searchKey, sortBy, searchResult, getStoriesBySearch } = search;
  const { items = [] } = searchResult.data;
  const listRef = useRef<FlatList<CmsStory>>(null);
  // Scroll to the top for new results.
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [searchKey, sortBy]);
  const refresh = () => getStoriesBySearch({ refresh: true });

  return (
    <ContainerView>
      <SearchBar
        searchKey={searchKey}
        onSearch={search.onSearchStories}
        onClearSearch={() => {
          search.onClearSearch();
          voiceInput.setResults([]);
        }}
        isListening={voiceInput.started}
        onToggleVoiceInput={voiceInput.started ? voiceInput._cancelRecognizing : voiceInput._startRecognizing}
      />
      <SpeechAlternatives title="Suggestions: " alternatives={voiceInput.results} onPress={search.onSearchStories} />
      <LongList
        ref={listRef}
        rows={items}
        result={searchResult}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <StoryRow
            story={item}
            isLast={index === items.length - 1}
            onPress={() => onCardPress(item)}
            onPlay={onPlay}
          />
        )}
        header={items.length ? <ResultSummary search={search} /> : null}
        emptyState={
          searchKey.trim() ? (
            <WithStoryListStates hasLeadCard={false} result={searchResult} onRefresh={refresh} />
          ) : (
            <></>
          )
        }
        footer={
          searchKey ? null : (
            <RecentlyOpenedStories
              recentStories={openedStoryHistory.recentStories}
              onPress={onRecentCardPress}
              onRemoveStory={openedStoryHistory.onClearSelectedRecentStory}
              onClearAll={openedStoryHistory.onClearAllRecentStories}
            />
          )
        }
        isRefresh={search.isRefresh}
        onLoadMore={search.loadMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  summary: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
});
