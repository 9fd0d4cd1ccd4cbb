import { StoryRow } from "../../components/story/StoryRow";
import { followsReader } from "../../theme/testing/followsReader";
import { LibraryStates } from "./LibraryStates";

const panel = { title: "Nothing yet" };
const nothing = () => undefined;

followsReader(
  <>
    <StoryRow
      story={{ id: "kiln", headline: "The kiln", "published-at": 1 }}
      onPress={nothing}
      onPlay={nothing}
      onDelete={nothing}
    />
    <LibraryStates
      answer={{ loader: false }}
      isRead
      currentTab="saved"
      loggedOut={panel}
      nothing={panel}
      onRefresh={nothing}
    />
  </>,
);
