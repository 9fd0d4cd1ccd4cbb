import { render, screen } from "@testing-library/react-native";

import { EpisodeRowCard } from "./EpisodeRowCard";

test("lets VoiceOver read the Hindi title of a show with a Hindi voice", () => {
  const showTitle = "रात का रेडियो";
  const episode = { id: "1", playlistId: "1", title: "Episode", showTitle, duration: 60 };
  render(<EpisodeRowCard episodeInfo={episode} onCardPress={() => undefined} />);
  // VoiceOver focuses the accessible view around the text, and ignores the language of the text itself.
  let focusedView = screen.getByText(showTitle);
  while (focusedView.parent && !(focusedView.type === "View" && focusedView.props.accessible))
    focusedView = focusedView.parent;
  expect(focusedView.props.accessibilityLanguage).toBe("hi");
});
