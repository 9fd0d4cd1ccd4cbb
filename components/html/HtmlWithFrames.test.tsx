import { render, screen } from "@testing-library/react-native";
import { WebView } from "react-native-webview";

import { HtmlWithFrames } from "./HtmlWithFrames";

const textStyle = { fontFamily: "serif", fontSize: 16 };
const htmlStyles = {
  text: textStyle,
  boldFontFamily: "serif",
  heading: textStyle,
  link: {},
  listItem: {},
  accentColor: "red",
};

test.each([
  [`"https://maps.example/?q=King's+Road&amp;z=9"`, "https://maps.example/?q=King's+Road&z=9"],
  [`'//maps.example/?q="a"'`, `https://maps.example/?q="a"`],
])("embeds an iframe with the attribute src=%s", (attribute, uri) => {
  render(<HtmlWithFrames html={`Before<iframe width="9" src=${attribute}></iframe>After`} htmlStyles={htmlStyles} />);
  expect(screen.UNSAFE_getByType(WebView).props.source).toMatchObject({ uri });
  screen.getByText("Before");
  screen.getByText("After");
});
