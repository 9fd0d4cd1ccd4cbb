import { followsReader } from "../../theme/testing/followsReader";
import { LibraryStates } from "./LibraryStates";
import { StoryRow } from "./StoryRows";

const panel = { title: "Nothing yet" };
const nothing = () => undefined;

followsReader(
  <>
    <StoryRow
      story={{ id: "kiln", headline: "The kiln", "published-at": 1 }}
      onCardPress={nothing}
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
