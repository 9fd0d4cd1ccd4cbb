import { render, screen } from "@testing-library/react-native";

import { StoryCard } from "./StoryCard";

test("elements without an id are drawn, but for the one that stands above", () => {
  const titles = ["Lead", "One", "Two"].map((text) => ({ type: "title", text }));
  const shown = (excludedElement?: (typeof titles)[0]) => {
    const card = { id: "a", "story-elements": titles };
    render(<StoryCard card={card} story={{}} isSubscribbedUser={false} excludedElement={excludedElement} />);
    return titles.map(({ text }) => screen.queryAllByText(text).length);
  };
  expect(shown()).toEqual([1, 1, 1]);
  expect(shown(titles[0])).toEqual([0, 1, 1]);
});
