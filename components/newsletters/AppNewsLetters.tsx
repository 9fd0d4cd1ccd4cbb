import { StyleSheet, View } from "react-native";

import { pictureKeys } from "../../data/config/outlet";
import { S3_BASE_URL } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import type { RowProps } from "../collection/RowProps";
import { ErrorText } from "../ErrorText";
import { Picture } from "../Picture";
import { namedByGroup } from "../text/namedByGroup";
import { Title } from "../Title";
import { NewsletterSlider } from "./NewsletterSlider";
import { SignUpRow } from "./SignUpRow";
import { useNewsletterSignUp } from "./useNewsletterSignUp";

interface AppNewsLettersProps extends Pick<RowProps, "data"> {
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
  const { space, corner } = useRhythm();
  const signUp = useNewsletterSignUp();
  const { newsletters } = signUp.newsLetterConfig;
  const offered = newslettersToShow.length
    ? newsletters.filter(({ title }) => newslettersToShow.includes(title))
    : newsletters;
  const inset = { paddingHorizontal: noPadding ? 0 : space.edge };
  if (!offered.length) return null;

  return (
    <View
      role="group"
      aria-label={"KESTORIA NEWSLETTERS We deliver weekly newsletters. Customised and curated for you. Check it\nout. "}
      style={{ paddingVertical: space.edge, gap: space.apart }}
    >
      {isStroryPage ? null : (
        <View {...namedByGroup} style={inset}>
          <Title value={data?.name || "KESTORIA NEWSLETTERS"} />
        </View>
      )}
      {isStroryPage ? null : (
        <View style={inset}>
          <Picture
            source={S3_BASE_URL + pictureKeys.letters}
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
      <View style={[inset, { gap: space.near }]}>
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
