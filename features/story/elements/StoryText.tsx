import { useNavigation } from "@react-navigation/native";

import { HtmlText } from "../../../components/html/HtmlText";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { platformName } from "../../../platform/device/platformName";
import { useStoryHtmlStyles } from "../useStoryHtmlStyles";
import type { ElementProps } from "./ElementProps";

/** Renders paragraphs, and the text of elements with an unknown type. */
export function StoryText({ element: { text } }: Pick<ElementProps, "element">) {
  const navigation = useNavigation();
  const htmlStyles = useStoryHtmlStyles();
  if (!text) return null;
  return (
    <HtmlText
      html={text}
      htmlStyles={htmlStyles}
      onLinkPress={(url) => void onOpenUrl({ url, navigation, isOpenInCustomWV: platformName === "ios" })}
    />
  );
}
