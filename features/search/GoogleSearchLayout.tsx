import { useEffect, useRef, useState } from "react";
import type { FlatList } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { LongList } from "../../components/list/LongList";
import { FilterChips } from "./FilterChips";
import { FilterSheet } from "./FilterSheet";
import { GoogleSearchCard } from "./GoogleSearchCard";
import type { FacetValues } from "./NameFilter";
import { RecentSearches } from "./RecentSearches";
import { SearchBar } from "./SearchBar";
import { SpeechAlternatives } from "./SpeechAlternatives";
import { getFilterValue, filterTypes, clearFilter, type FilterType } from "./filterTypes";
import { noFilters } from "./searchFilters";
import type { StorySearchHit } from "./searchIndex";
import type { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import type { RecentStory, useRecentlySearchedStoriesHook } from "./useRecentlySearchedStoriesHook";
import type { useVoiceToTextHook } from "./useVoiceToTextHook";

interface GoogleSearchLayoutProps {
  search: ReturnType<typeof useGlobalStoryGoogleSearchHook>;
  recent: ReturnType<typeof useRecentlySearchedStoriesHook>;
  voice: ReturnType<typeof useVoiceToTextHook>;
  names: Record<"author" | "section", FacetValues>;
  onCardPress: (story: RecentStory) => void;
}

export function GoogleSearchLayout({ search, recent, voice, names, onCardPress }: GoogleSearchLayoutProps) {
  const [filterType, setFilterType] = useState<FilterType>(filterTypes[0]);
  const [isOpen, setIsOpen] = useState(false);
  const { searchKey, filters, setFilters, searchResult } = search;
  const { query, rows } = searchResult;

  const list = useRef<FlatList<StorySearchHit>>(null);
  // Scroll to the top for new results.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [query]);

  const openFilter = (chosen: FilterType) => {
    if (getFilterValue(chosen.name, filters)) setFilters(clearFilter(chosen.name, filters));
    if (chosen.name !== "dateRange") names[chosen.name].fetchIfNeeded();
    setFilterType(chosen);
    setIsOpen(true);
  };
  const showsRecent = !searchKey && (!query || rows.length > 0);

  return (
    <ContainerView>
      <SearchBar
        searchKey={searchKey}
        isClearable
        onSearch={search.onSearchStories}
        onClearSearch={() => {
          search.onClearSearch();
          voice.setResults([]);
        }}
        isListening={voice.started}
        onVoice={() => {
          if (voice.started) return voice._cancelRecognizing();
          search.onSearchStories("");
          voice._startRecognizing();
        }}
      />
      <FilterChips filters={filters} onPress={openFilter} />
      <SpeechAlternatives
        alternatives={voice.results}
        onPress={(reading) => search.onSearchStories(reading, noFilters)}
      />
      <LongList
        ref={list}
        rows={rows}
        result={searchResult}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <GoogleSearchCard story={item} onCardPress={({ story }) => onCardPress(story)} />}
        empty={
          query ? <WithStoryListStates hasLead={false} result={searchResult} onRefresh={search.searchAgain} /> : <></>
        }
        footer={
          showsRecent ? (
            <RecentSearches
              recentStories={recent.recentStories}
              onPress={onCardPress}
              onClear={recent.onClearSelectedRecentStory}
              onClearAll={recent.onClearAllRecentStories}
            />
          ) : null
        }
        onLoadMore={search.loadMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      <FilterSheet
        filterType={filterType}
        isOpen={isOpen}
        filters={filters}
        setFilters={setFilters}
        names={names}
        onApply={() => {
          search.onApplyFilters();
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </ContainerView>
  );
}
