import { useEffect, useRef, useState } from "react";
import type { FlatList } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { LongList } from "../../components/list/LongList";
import type { AuthorOrSectionSearch } from "./FacetFilter";
import { FilterChips } from "./FilterChips";
import { FilterSheet } from "./FilterSheet";
import { GoogleSearchCard } from "./GoogleSearchCard";
import { RecentlyOpenedStories } from "./RecentlyOpenedStories";
import { SearchBar } from "./SearchBar";
import { SpeechAlternatives } from "./SpeechAlternatives";
import { getFilterValue, filterTypes, clearFilter, type FilterType } from "./filterTypes";
import { noFilters } from "./searchFilters";
import type { StorySearchHit } from "./searchIndex";
import type { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import type { RecentlyOpenedStory, useRecentlySearchedStoriesHook } from "./useRecentlySearchedStoriesHook";
import type { useVoiceToTextHook } from "./useVoiceToTextHook";

interface StorySearchLayoutProps {
  search: ReturnType<typeof useGlobalStoryGoogleSearchHook>;
  /** Stories that the user has opened from search results, and functions that change this list. */
  openedStoryHistory: ReturnType<typeof useRecentlySearchedStoriesHook>;
  voiceInput: ReturnType<typeof useVoiceToTextHook>;
  /** Searches for the author and the section by which the user wants to filter. */
  authorAndSectionSearches: Record<"author" | "section", AuthorOrSectionSearch>;
  onCardPress: (story: RecentlyOpenedStory) => void;
}

export function GoogleSearchLayout({
  search,
  openedStoryHistory,
  voiceInput,
  authorAndSectionSearches,
  onCardPress,
}: StorySearchLayoutProps) {
  const [filterType, setFilterType] = useState<FilterType>(filterTypes[0]);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const { searchKey, filters, setFilters, searchResult } = search;
  const { query, rows } = searchResult;

  const listRef = useRef<FlatList<StorySearchHit>>(null);
  // Scroll to the top for new results.
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [query]);

  const openFilter = (selectedType: FilterType) => {
    if (getFilterValue(selectedType.name, filters)) setFilters(clearFilter(selectedType.name, filters));
    if (selectedType.name !== "dateRange") authorAndSectionSearches[selectedType.name].fetchIfNeeded();
    setFilterType(selectedType);
    setIsFilterOpen(true);
  };
  const shouldShowRecentStories = !searchKey && (!query || rows.length > 0);

  return (
    <ContainerView>
      <SearchBar
        searchKey={searchKey}
        isClearable
        onSearch={search.onSearchStories}
        onClearSearch={() => {
          search.onClearSearch();
          voiceInput.setResults([]);
        }}
        isListening={voiceInput.started}
        onToggleVoiceInput={() => {
          if (voiceInput.started) return voiceInput._cancelRecognizing();
          search.onSearchStories("");
          voiceInput._startRecognizing();
        }}
      />
      <FilterChips filters={filters} onPress={openFilter} />
      <SpeechAlternatives
        alternatives={voiceInput.results}
        onPress={(alternative) => search.onSearchStories(alternative, noFilters)}
      />
      <LongList
        ref={listRef}
        rows={rows}
        result={searchResult}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <GoogleSearchCard story={item} onCardPress={({ story }) => onCardPress(story)} />}
        emptyState={
          query ? (
            <WithStoryListStates hasLeadCard={false} result={searchResult} onRefresh={search.searchAgain} />
          ) : (
            <></>
          )
        }
        footer={
          shouldShowRecentStories ? (
            <RecentlyOpenedStories
              recentStories={openedStoryHistory.recentStories}
              onPress={onCardPress}
              onRemoveStory={openedStoryHistory.onClearSelectedRecentStory}
              onClearAll={openedStoryHistory.onClearAllRecentStories}
            />
          ) : null
        }
        onLoadMore={search.loadMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      <FilterSheet
        filterType={filterType}
        isOpen={isFilterOpen}
        filters={filters}
        setFilters={setFilters}
        authorAndSectionSearches={authorAndSectionSearches}
        onApply={() => {
          search.onApplyFilters();
          setIsFilterOpen(false);
        }}
        onClose={() => setIsFilterOpen(false)}
      />
    </ContainerView>
  );
}
