import { fireEvent, render, screen } from "@testing-library/react-native";

import { Embed } from "./Embed";

const getPage = () => screen.getByLabelText("A post");
const sendMessage = (message: object) =>
  fireEvent(getPage(), "message", { nativeEvent: { data: JSON.stringify(message) } });

beforeEach(() => {
  render(<Embed source={{ html: "<p>Post</p>" }} title="A post" />);
  sendMessage({ type: "shown" });
});

test("lets drags on a tall page scroll the screen, so that users can get past it", () => {
  sendMessage({ type: "setHeight", height: 9000 });
  expect(getPage().props.nestedScrollEnabled).toBeFalsy();
});
