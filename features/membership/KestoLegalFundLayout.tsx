import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppImage } from "../../components/AppImage";
import { StableScrollView } from "../../components/StableScrollView";
import { Title } from "../../components/Title";
import type { Contribution } from "../../components/campaign/useJoinCampaign";
import { Embed } from "../../components/embed/Embed";
import { MainStoryCard } from "../../components/story/MainStoryCard";
import { Text } from "../../components/text/Text";
import { LEGAL_FUND_PLAN_CONFIG } from "../../data/config/tiers";
import type { CmsStory } from "../../data/records/story";
import { useOnline } from "../../data/state/useOnline";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { FundedStories } from "./FundedStories";
import { GiftCardScroll } from "./GiftCardScroll";
import { ProjectScroll } from "./ProjectScroll";
import { SectionHeader } from "./SectionHeader";
import { WithKestoValdraScreenStates } from "./WithKestoValdraScreenStates";
import { fundBannerUrl, supportedCase, getFundChartHtml } from "./legalFund";
import type { useCampaignListHook } from "./useCampaignListHook";
import type { useCampaignNavigation } from "./useCampaignNavigation";

type CampaignLists = ReturnType<typeof useCampaignListHook>;

interface KestoLegalFundLayoutProps
  extends ReturnType<typeof useCampaignNavigation>, Pick<CampaignLists, "campaignResult"> {
  activeLegalFundCampaigns: CampaignLists["legalFundCampaigns"]["activeLegalFundCampaigns"];
  completedLegalFundCampaigns: CampaignLists["legalFundCampaigns"]["completedLegalFundCampaigns"];
  footerStories: readonly CmsStory[];
  onRefresh: () => void;
  /** Opens the payment for a contribution to a campaign. Guests have to log in first. */
  onJoinKestoValdra: (contribution: Contribution) => void;
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const { space } = useSpacing();
  return (
    <View style={{ gap: space.md }}>
      <View style={{ paddingHorizontal: space.lg }}>
        <Title value={title} />
      </View>
      {children}
    </View>
  );
}

function FundIntroduction() {
  const { space } = useSpacing();
  return (
    <View style={{ gap: space.md, paddingHorizontal: space.lg }}>
      <Text variant="reading.text">
        Reporting the truth and standing up to power comes at a cost. We adhere to the highest standards of free, fair
        and honest journalism. Police cases, FIRs, raids and lawsuits are byproducts. We are not intimidated by such
        actions.
      </Text>
      <Text variant="reading.text">
        While the law protects us, it can often be a long-drawn process in court with a significant cost. Much time and
        money is spent. What keeps us steadfast is also what keeps us independent and unafraid.
        <Text variant="reading.text" tone="accent">
          You!
        </Text>
        {
          " We don’t depend on advertisers – governments or corporations. We depend on our subscribers. Our transparency is our strength, as are you. "
        }
        <Text variant="reading.text" tone="accent">
          Help us fund our legal battles.
        </Text>
      </Text>
    </View>
  );
}

export function KestoLegalFundLayout({
  activeLegalFundCampaigns: activeCampaigns,
  completedLegalFundCampaigns: fundedCampaigns,
  campaignResult,
  footerStories,
  onRefresh,
  onCardPress,
  onKestoCardPress,
  onJoinKestoValdra,
}: KestoLegalFundLayoutProps) {
  const { navigate } = useNavigation();
  const isOnline = useOnline();
  const { colors, isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  // The placeholder is a skeleton, or an error if the campaigns can't be loaded. If there are no campaigns, the page
  // omits their sections.
  const shouldShowCampaignPlaceholder =
    !activeCampaigns.length &&
    !fundedCampaigns.length &&
    (!isOnline || campaignResult.loader || campaignResult.httpErrorStatus !== undefined);

  return (
    <StableScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ gap: space.xl, paddingBottom: space.xl }}
    >
      <AppImage
        source={fundBannerUrl}
        style={[styles.banner, { width: wp(isLandscape ? 50 : 100), height: wp(isLandscape ? 30 : 59) }]}
      />
      <Section title="KESTO LEGAL FUND">
        <FundIntroduction />
      </Section>
      <Embed
        key={isDark ? "dark" : "light"}
        source={{ html: getFundChartHtml(isDark) }}
        title="Interactive or visual content"
        colorScheme={isDark ? "dark" : "light"}
        height={300}
      />
      <Section title="FIRs and ongoing cases">
        <View
          style={[
            styles.case,
            {
              marginHorizontal: space.lg,
              padding: space.lg,
              borderRadius: corner.card,
              borderColor: colors.border,
            },
          ]}
        >
          <MainStoryCard noPadding noBorder noSlice storyTitle={supportedCase.name} description={supportedCase.des} />
        </View>
      </Section>
      <WithKestoValdraScreenStates
        isSection
        isEmpty={shouldShowCampaignPlaceholder}
        result={campaignResult}
        onRefresh={onRefresh}
      >
        {activeCampaigns.length ? (
          <Section title="Active Cases">
            <ProjectScroll
              campaigns={activeCampaigns}
              onKestoCardPress={onKestoCardPress}
              onJoinKestoValdra={onJoinKestoValdra}
            />
          </Section>
        ) : null}
        {fundedCampaigns.length ? (
          <View style={{ gap: space.md }}>
            <SectionHeader
              title="Funded Projects"
              label="View all funded projects"
              hint="opens up the funded projects section"
              onPress={() => navigate("CompletedProjectDetail", { type: "kestoLegalFund" })}
            />
            <ProjectScroll campaigns={fundedCampaigns} onKestoCardPress={onKestoCardPress} />
          </View>
        ) : null}
      </WithKestoValdraScreenStates>
      <Section title="GIFTS & BENEFITS">
        <GiftCardScroll showTitle plans={LEGAL_FUND_PLAN_CONFIG} />
      </Section>
      <FundedStories stories={footerStories} onCardPress={onCardPress} />
    </StableScrollView>
  );
}

const styles = StyleSheet.create({ banner: { alignSelf: "center" }, case: { borderWidth: 1 } });
