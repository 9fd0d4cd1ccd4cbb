import { StoryRow } from "../../components/story/StoryRow";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { LibraryStates } from "./LibraryStates";

const panel = { title: "Nothing yet" };
const ignore = () => undefined;

testFollowsSettings(
  <>
    <StoryRow
      story={{ id: "kiln", headline: "The kiln", "published-at": 1 }}
      onPress={ignore}
      onPlay={ignore}
      onDelete={ignore}
    />
    <LibraryStates
      result={{ loader: false }}
      isOfflineCopyLoaded
      currentTab="saved"
      loggedOut={panel}
      nothing={panel}
      onRefresh={ignore}
    />
  </>,
);
