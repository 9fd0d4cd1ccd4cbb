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
  /** Inside a story: it names the newsletters, and the reader's account has the address. */
  isStroryPage?: boolean;
  newslettersToShow?: readonly string[];
  /** Within a column that has edges of its own. */
  noPadding?: boolean;
}

/** Newsletters to choose from, on the front page and in stories that offer several. */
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
  const signUp = useNewsletterSignUp();
  const { newsletters } = signUp.newsLetterConfig;
  const offered = newslettersToShow.length
    ? newsletters.filter(({ title }) => newslettersToShow.includes(title))
    : newsletters;
  const inset = { paddingHorizontal: noPadding ? 0 : space.lg };
  if (!offered.length) return null;

  return (
    <View
      role="group"
      aria-label={"KESTORIA NEWSLETTERS We deliver weekly newsletters. Customised and curated for you. Check it\nout. "}
      style={{ paddingVertical: space.lg, gap: space.md }}
    >
      {isStroryPage ? null : (
        <View {...hiddenFromTalkBack} style={inset}>
          <Title value={data?.name || "KESTORIA NEWSLETTERS"} />
        </View>
      )}
      {isStroryPage ? null : (
        <View style={inset}>
          <AppImage
            source={S3_BASE_URL + imageKeys.letters}
            style={[styles.banner, { aspectRatio: isLandscape ? 4 : 2, borderRadius: corner.small }]}
          />
        </View>
      )}
      <NewsletterSlider
        newsletters={offered}
        noPadding={noPadding}
        selectedNewsletters={signUp.selectedNewsletters}
        onSelectNewsletter={signUp.onSelectNewsletter}
      />
      <View style={[inset, { gap: space.sm }]}>
        <ErrorText message={signUp.newsletterError} style={typography.medium.h8} />
        <Title smallFont value={t("newsletters:email")} />
        <SignUpRow
          email={isStroryPage ? undefined : signUp.email}
          emailLabel="Enter Your Email ID - Required for Newsletter Signup"
          loader={signUp.postBatchNewsletterLoader}
          onSignUp={() => signUp.onBatchSubscribeNewsletter(isStroryPage)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ banner: { width: "100%" } });
