import { StyleSheet, View } from "react-native";

import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTextLevels } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { sample } from "./sample";

/** Shows at once what a setting does to texts and colours. */
export function SampleStory() {
  const { colors } = useTheme();
  const { language } = useTranslation();
  const levels = useTextLevels();
  const { space, corner } = useRhythm();
  const storyFont = useStoryFont();

  const { signs, ...story } = sample[language];
  const { NEUTRAL, ACCENT, SUCCESS, ATTENTION, DANGER } = colors;
  const marks = [
    { text: signs.saved, color: SUCCESS.success11, backgroundColor: SUCCESS.success3 },
    { text: signs.members, color: ATTENTION.attention11, backgroundColor: ATTENTION.attention3 },
    { text: signs.corrected, color: DANGER.danger11, backgroundColor: DANGER.danger3 },
  ];

  return (
    <View style={{ gap: space.apart }}>
      <Text set={`semiBold.${levels.note}`} tone="signal">
        {story.section}
      </Text>
      <Text accessibilityRole="header" set={`bold.${levels.headline}`} style={{ color: NEUTRAL.neutral12 }}>
        {story.headline}
      </Text>
      <Text set={`regular.${levels.text}`} style={{ color: NEUTRAL.neutral11 }}>
        {story.summary}
      </Text>
      <Text set={`medium.${levels.note}`} style={{ color: NEUTRAL.neutral11 }}>
        {story.byline}
      </Text>
      <Text set={`regular.${levels.text}`} style={{ fontFamily: storyFont, color: NEUTRAL.neutral12 }}>
        {story.text}
      </Text>
      <View style={[styles.quote, { paddingLeft: space.apart, borderLeftColor: ACCENT.accent9 }]}>
        <Text set={`medium.${levels.text}`} style={{ color: NEUTRAL.neutral12 }}>
          {story.quote}
        </Text>
      </View>
      <View style={[styles.marks, { gap: space.near }]}>
        {marks.map(({ text, color, backgroundColor }) => (
          <View key={text} style={{ backgroundColor, borderRadius: corner.small, padding: space.near }}>
            <Text set={`semiBold.${levels.note}`} style={{ color }}>
              {text}
            </Text>
          </View>
        ))}
      </View>
      <Text set={`semiBold.${levels.text}`} style={{ color: ACCENT.accent11 }}>
        {signs.link}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  quote: { borderLeftWidth: 3 },
  marks: { flexDirection: "row", flexWrap: "wrap" },
});
