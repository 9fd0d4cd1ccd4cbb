import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import type { Contribution } from "../../components/campaign/useJoinCampaign";
import { Embed } from "../../components/embed/Embed";
import { MiniPlayerRoom } from "../../components/MiniPlayerRoom";
import { Picture } from "../../components/Picture";
import { MainStoryCard } from "../../components/story/MainStoryCard";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { LEGAL_FUND_PLAN_CONFIG } from "../../data/config/tiers";
import type { CmsStory } from "../../data/records/story";
import { useOnline } from "../../data/state/useOnline";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { GiftCardScroll } from "./GiftCardScroll";
import { fundBanner, fundCase, fundChart } from "./legalFund";
import { PaidStories } from "./PaidStories";
import { ProjectScroll } from "./ProjectScroll";
import { SectionWithAll } from "./SectionWithAll";
import type { useCampaignListHook } from "./useCampaignListHook";
import type { useCampaignPresses } from "./useCampaignPresses";
import { WithKestoValdraScreenStates } from "./WithKestoValdraScreenStates";

type Lists = ReturnType<typeof useCampaignListHook>;

interface KestoLegalFundLayoutProps extends ReturnType<typeof useCampaignPresses>, Pick<Lists, "campaignAnswer"> {
  activeLegalFundCampaigns: Lists["legalFundCampaigns"]["activeLegalFundCampaigns"];
  completedLegalFundCampaigns: Lists["legalFundCampaigns"]["completedLegalFundCampaigns"];
  footerStories: readonly CmsStory[];
  onRefresh: () => void;
  onJoinKestoValdra: (contribution: Contribution) => void;
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.apart }}>
      <View style={{ paddingHorizontal: space.edge }}>
        <Title value={title} />
      </View>
      {children}
    </View>
  );
}

function Pitch() {
  const { space } = useRhythm();
  return (
    <View style={{ gap: space.apart, paddingHorizontal: space.edge }}>
      <Text set="reading.text">
        Reporting the truth and standing up to power comes at a cost. We adhere to the highest standards of free, fair
        and honest journalism. Police cases, FIRs, raids and lawsuits are byproducts. We are not intimidated by such
        actions.
      </Text>
      <Text set="reading.text">
        While the law protects us, it can often be a long-drawn process in court with a significant cost. Much time and
        money is spent. What keeps us steadfast is also what keeps us independent and unafraid.
        <Text set="reading.text" tone="accent">
          You!
        </Text>
        {
          " We don’t depend on advertisers – governments or corporations. We depend on our subscribers. Our transparency is our strength, as are you. "
        }
        <Text set="reading.text" tone="accent">
          Help us fund our legal battles.
        </Text>
      </Text>
    </View>
  );
}

export function KestoLegalFundLayout({
  activeLegalFundCampaigns: active,
  completedLegalFundCampaigns: funded,
  campaignAnswer,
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
  const { space, corner } = useRhythm();
  // The rest of the page stands without campaigns, so it doesn't say when there are none.
  const isWaiting =
    !active.length && !funded.length && (!isOnline || campaignAnswer.loader || campaignAnswer.failedWith !== undefined);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ gap: space.part, paddingBottom: space.part }}
    >
      <Picture
        source={fundBanner}
        style={[styles.banner, { width: wp(isLandscape ? 50 : 100), height: wp(isLandscape ? 30 : 59) }]}
      />
      <Section title="KESTO LEGAL FUND">
        <Pitch />
      </Section>
      <Embed
        key={isDark ? "dark" : "light"}
        source={{ html: fundChart(isDark) }}
        title="Interactive or visual content"
        ground={isDark ? "film" : "paper"}
        height={300}
      />
      <Section title="FIRs and ongoing cases">
        <View
          style={[
            styles.case,
            {
              marginHorizontal: space.edge,
              padding: space.edge,
              borderRadius: corner.card,
              borderColor: colors.border,
            },
          ]}
        >
          <MainStoryCard noPadding noBorder noSlice storyTitle={fundCase.name} description={fundCase.des} />
        </View>
      </Section>
      <WithKestoValdraScreenStates isEmpty={isWaiting} answer={campaignAnswer} onRefresh={onRefresh}>
        {active.length ? (
          <Section title="Active Cases">
            <ProjectScroll
              campaigns={active}
              onKestoCardPress={onKestoCardPress}
              onJoinKestoValdra={onJoinKestoValdra}
            />
          </Section>
        ) : null}
        {funded.length ? (
          <View style={{ gap: space.apart }}>
            <SectionWithAll
              title="Funded Projects"
              label="View all funded projects"
              hint="opens up the funded projects section"
              onPress={() => navigate("CompletedProjectDetail", { type: "kestoLegalFund" })}
            />
            <ProjectScroll campaigns={funded} onKestoCardPress={onKestoCardPress} />
          </View>
        ) : null}
      </WithKestoValdraScreenStates>
      <Section title="GIFTS & BENEFITS">
        <GiftCardScroll showTitle plans={LEGAL_FUND_PLAN_CONFIG} />
      </Section>
      <PaidStories stories={footerStories} onCardPress={onCardPress} />
      <MiniPlayerRoom />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ banner: { alignSelf: "center" }, case: { borderWidth: 1 } });
