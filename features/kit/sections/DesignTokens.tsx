import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { KitSection, Note } from "../KitSection";

const sampleTexts = {
  en: {
    kicker: "Water",
    headline: "The village that taught its river to wait",
    summary: "Eleven small dams, built by hand, have brought back wells that had been dry for a generation.",
    body: "On the first morning of the rains nobody in Dholapur went to the fields. They went to the bank, and listened.",
    byline: "Tarini Velkar · 6 min read",
  },
  hi: {
    kicker: "पानी",
    headline: "वह गाँव जिसने अपनी नदी को रुकना सिखाया",
    summary: "हाथ से बने ग्यारह छोटे बाँधों ने वे कुएँ फिर भर दिए जो एक पीढ़ी से सूखे पड़े थे।",
    body: "बारिश की पहली सुबह ढोलापुर में कोई खेत नहीं गया। सब किनारे पर गए, और सुनते रहे।",
    byline: "तारिणी वेलकर · 6 मिनट",
  },
};

/** Typography, spacing, corner radii and background colours. */
export function DesignTokens() {
  const { colors } = useTheme();
  const { language } = useTranslation();
  const { space, corner } = useSpacing();
  const text = sampleTexts[language] ?? sampleTexts.en;
  const spacings = Object.entries(space);

  return (
    <>
      <KitSection
        name="Type"
        note="Use the slab font for headings and the sans font for long text. Use at most three sizes per card, then vary colour and weight. Hindi gets a larger line height automatically."
      >
        <View
          style={[
            styles.card,
            {
              gap: space.sm,
              padding: space.lg,
              borderRadius: corner.card,
              borderColor: colors.border,
              backgroundColor: colors.white,
            },
          ]}
        >
          <Text variant="semiBold.h8" tone="signal">
            {text.kicker}
          </Text>
          <Text accessibilityRole="header" variant="bold.h2">
            {text.headline}
          </Text>
          <Text variant="regular.h6" tone="quiet">
            {text.summary}
          </Text>
          <View style={[styles.divider, { backgroundColor: colors.border }]} />
          <Text variant="reading.h6">{text.body}</Text>
          <Text variant="reading.h8" tone="quiet">
            {text.byline}
          </Text>
        </View>
      </KitSection>

      <KitSection
        name="Spacing"
        note="From useSpacing: xs, sm, md, lg and xl. Use smaller steps between elements that belong together."
      >
        <View style={{ gap: space.sm }}>
          {spacings.map(([name, width]) => (
            <View key={name} style={[styles.row, { gap: space.sm }]}>
              <View style={{ width, height: 16, backgroundColor: colors.ACCENT.accent9 }} />
              <Note>{`${name}, ${Math.round(width)} points`}</Note>
            </View>
          ))}
        </View>
        <View style={[styles.row, { gap: space.sm }]}>
          {Object.entries(corner).map(([name, borderRadius]) => (
            <View
              key={name}
              style={[
                styles.corner,
                {
                  borderRadius,
                  padding: space.sm,
                  backgroundColor: colors.ACCENT.accent3,
                  borderColor: colors.ACCENT.accent7,
                },
              ]}
            >
              <Text variant="medium.h9" tone="accent">
                {name}
              </Text>
            </View>
          ))}
        </View>
      </KitSection>

      <KitSection
        name="Background colours"
        note="Use white for pages, neutral2 for panels and accent3 for selected items. Text is neutral12, and secondary text neutral11."
      >
        <View style={[styles.row, { gap: space.sm }]}>
          {[
            colors.white,
            colors.NEUTRAL.neutral2,
            colors.NEUTRAL.neutral3,
            colors.ACCENT.accent3,
            colors.ACCENT.accent9,
            colors.red,
            colors.SUCCESS.success11,
            colors.DANGER.danger11,
          ].map((backgroundColor, index) => (
            <View
              key={index}
              style={[styles.swatch, { borderRadius: corner.small, borderColor: colors.border, backgroundColor }]}
            />
          ))}
        </View>
      </KitSection>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1 },
  divider: { height: 1 },
  row: { flexDirection: "row", alignItems: "center" },
  corner: { flex: 1, minHeight: 56, borderWidth: 1, alignItems: "center", justifyContent: "center" },
  swatch: { flex: 1, height: 44, borderWidth: 1 },
});
