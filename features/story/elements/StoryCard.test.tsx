import { render, screen } from "@testing-library/react-native";

import { StoryCard } from "./StoryCard";

test("renders elements without an id, except the excluded one", () => {
  const titles = ["Lead", "One", "Two"].map((text) => ({ type: "title", text }));
  const countEachTitle = (excludedElement?: (typeof titles)[0]) => {
    const card = { id: "a", "story-elements": titles };
    render(<StoryCard card={card} story={{}} isSubscribbedUser={false} excludedElement={excludedElement} />);
    return titles.map(({ text }) => screen.queryAllByText(text).length);
  };
  expect(countEachTitle()).toEqual([1, 1, 1]);
  expect(countEachTitle(titles[0])).toEqual([0, 1, 1]);
});
