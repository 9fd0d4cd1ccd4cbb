import { StoryRow } from "../../components/story/StoryRow";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { LibraryPlaceholder } from "./LibraryPlaceholder";

const texts = { title: "Nothing yet" };
const doNothing = () => undefined;

testFollowsSettings(
  <>
    <StoryRow
      story={{ id: "kiln", headline: "The kiln", "published-at": 1 }}
      onPress={doNothing}
      onPlay={doNothing}
      onDelete={doNothing}
    />
    <LibraryPlaceholder
      result={{ loader: false }}
      isOfflineCopyLoaded
      currentTab="saved"
      loggedOutTexts={texts}
      emptyListTexts={texts}
      onRefresh={doNothing}
    />
  </>,
);
