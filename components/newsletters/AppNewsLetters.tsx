import { StyleSheet, View } from "react-native";

import { imageKeys } from "../../data/config/outlet";
import { S3_BASE_URL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { AppImage } from "../AppImage";
import { ErrorText } from "../ErrorText";
import { Title } from "../Title";
import type { CollectionTemplateProps } from "../collection/CollectionTemplateProps";
import { hiddenFromTalkBack } from "../text/hiddenFromTalkBack";
import { NewsletterSlider } from "./NewsletterSlider";
import { SignUpRow } from "./SignUpRow";
import { useNewsletterSignUp } from "./useNewsletterSignUp";

interface AppNewsLettersProps extends Pick<CollectionTemplateProps, "data"> {
  /**
   * True on a story page (the name is misspelt). Hides the title and the image, and uses the email of the user's
   * account.
   */
  isStroryPage?: boolean;
  /** Titles of the newsletters to offer. Defaults to all. */
  newslettersToShow?: readonly string[];
  /** For containers that have margins of their own. */
  noPadding?: boolean;
}

/** Form to sign up for newsletters, on the home screen and in stories that offer several newsletters. */
export function AppNewsLetters({
  data,
  isStroryPage = false,
  newslettersToShow = [],
  noPadding = false,
}: AppNewsLettersProps) {
  const { t } = useTranslation();
  const { typography } = useFontStyleHooks();
  const { isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const newsletterForm = useNewsletterSignUp();
  const { newsletters } = newsletterForm.newsLetterConfig;
  const shownNewsletters = newslettersToShow.length
    ? newsletters.filter(({ title }) => newslettersToShow.includes(title))
    : newsletters;
  const padding = { paddingHorizontal: noPadding ? 0 : space.lg };
  if (!shownNewsletters.length) return null;

  return (
    <View
      role="group"
      aria-label={"KESTORIA NEWSLETTERS We deliver weekly newsletters. Customised and curated for you. Check it\nout. "}
      style={{ paddingVertical: space.lg, gap: space.md }}
    >
      {isStroryPage ? null : (
        <View {...hiddenFromTalkBack} style={padding}>
          <Title value={data?.name || "KESTORIA NEWSLETTERS"} />
        </View>
      )}
      {isStroryPage ? null : (
        <View style={padding}>
          <AppImage
            source={S3_BASE_URL + imageKeys.letters}
            style={[styles.banner, { aspectRatio: isLandscape ? 4 : 2, borderRadius: corner.small }]}
          />
        </View>
      )}
      <NewsletterSlider
        newsletters={shownNewsletters}
        noPadding={noPadding}
        selectedNewsletters={newsletterForm.selectedNewsletters}
        onSelectNewsletter={newsletterForm.onSelectNewsletter}
      />
      <View style={[padding, { gap: space.sm }]}>
        <ErrorText message={newsletterForm.newsletterError} style={typography.medium.h8} />
        <Title smallFont value={t("newsletters:email")} />
        <SignUpRow
          email={isStroryPage ? undefined : newsletterForm.email}
          emailAccessibilityLabel="Enter Your Email ID - Required for Newsletter Signup"
          isLoading={newsletterForm.postBatchNewsletterLoader}
          onSignUp={() => newsletterForm.onBatchSubscribeNewsletter(isStroryPage)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ banner: { width: "100%" } });
