import { useEffect, useRef, useState } from "react";
import type { FlatList } from "react-native";

import { WithStoryListStates } from "../../components/collection/WithStoryListStates";
import { ContainerView } from "../../components/ContainerView";
import { LongList } from "../../components/list/LongList";
import { FilterChips } from "./FilterChips";
import { FilterSheet } from "./FilterSheet";
import { GoogleSearchCard } from "./GoogleSearchCard";
import type { Names } from "./NameTray";
import { Readings } from "./Readings";
import { RecentSearches } from "./RecentSearches";
import { SearchBar } from "./SearchBar";
import { noFilters } from "./searchFilters";
import type { StorySearchHit } from "./searchIndex";
import { chosenIn, trays, withoutTray, type Tray } from "./trays";
import type { useGlobalStoryGoogleSearchHook } from "./useGlobalStoryGoogleSearchHook";
import type { RecentStory, useRecentlySearchedStoriesHook } from "./useRecentlySearchedStoriesHook";
import type { useVoiceToTextHook } from "./useVoiceToTextHook";

interface GoogleSearchLayoutProps {
  search: ReturnType<typeof useGlobalStoryGoogleSearchHook>;
  recent: ReturnType<typeof useRecentlySearchedStoriesHook>;
  voice: ReturnType<typeof useVoiceToTextHook>;
  names: Record<"author" | "section", Names>;
  onCardPress: (story: RecentStory) => void;
}

export function GoogleSearchLayout({ search, recent, voice, names, onCardPress }: GoogleSearchLayoutProps) {
  const [tray, setTray] = useState<Tray>(trays[0]);
  const [isOpen, setIsOpen] = useState(false);
  const { searchKey, filters, setFilters, searchResult } = search;
  const { asked, rows } = searchResult;

  const list = useRef<FlatList<StorySearchHit>>(null);
  // What a new search finds begins at the top.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [asked]);

  const openTray = (chosen: Tray) => {
    if (chosenIn(chosen.name, filters)) setFilters(withoutTray(chosen.name, filters));
    if (chosen.name !== "dateRange") names[chosen.name].ensure();
    setTray(chosen);
    setIsOpen(true);
  };
  const showsRecent = !searchKey && (!asked || rows.length > 0);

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
      <FilterChips filters={filters} onPress={openTray} />
      <Readings readings={voice.results} onPress={(reading) => search.onSearchStories(reading, noFilters)} />
      <LongList
        ref={list}
        rows={rows}
        answer={searchResult}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <GoogleSearchCard story={item} onCardPress={({ story }) => onCardPress(story)} />}
        empty={
          asked ? <WithStoryListStates hasLead={false} answer={searchResult} onRefresh={search.searchAgain} /> : <></>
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
        onMore={search.loadMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      <FilterSheet
        tray={tray}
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
