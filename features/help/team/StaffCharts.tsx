import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Title } from "../../../components/Title";
import { Embed } from "../../../components/embed/Embed";
import { Text } from "../../../components/text/Text";
import { staffCharts } from "../../../data/config/outletPages";
import { OTHER_SITES_BASE_URL } from "../../../data/config/settings";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface Chart {
  id: string;
  /** Accessibility label. */
  title: string;
  height: number;
}

const allStaffCharts: readonly Chart[] = [
  { id: staffCharts.caste, title: "Chart: our staff by caste", height: 600 },
  { id: staffCharts.gender, title: "Chart: our staff by gender", height: 600 },
  { id: staffCharts.hometown, title: "Chart: our staff by the place where they grew up", height: 400 },
  { id: staffCharts.faith, title: "Chart: our staff by faith", height: 600 },
  { id: staffCharts.sexuality, title: "Chart: our staff by sexuality", height: 600 },
];
const teamLeadCharts: readonly Chart[] = [
  { id: staffCharts.leadsCaste, title: "Chart: our team leads by caste", height: 600 },
  { id: staffCharts.leadsGender, title: "Chart: our team leads by gender", height: 600 },
  { id: staffCharts.leadsFaith, title: "Chart: our team leads by faith", height: 600 },
  { id: staffCharts.leadsSexuality, title: "Chart: our team leads by sexuality", height: 600 },
];

/** Part of the charts that is on the screen or close to it. Both edges are measured from the top of the charts. */
export interface AreaNearScreen {
  top: number;
  bottom: number;
}

/**
 * Mounts its children, a chart, only while they are on the screen or close to it. Nine web views at once would be too
 * slow on cheap phones.
 */
function LazyChart({
  height,
  areaNearScreen,
  children,
}: {
  height: number;
  areaNearScreen: AreaNearScreen;
  children: ReactNode;
}) {
  const [top, setTop] = useState<number>();
  const isOnOrNearScreen = top !== undefined && top < areaNearScreen.bottom && top + height > areaNearScreen.top;
  return (
    <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} style={[styles.chartFrame, { height }]}>
      {isOnOrNearScreen ? children : null}
    </View>
  );
}

/** Charts from a staff survey. */
export function StaffCharts({ areaNearScreen }: { areaNearScreen: AreaNearScreen }) {
  const { wp } = useWindowSizes();
  const renderChart = ({ id, title, height }: Chart) => (
    <LazyChart key={id} height={height} areaNearScreen={areaNearScreen}>
      <Embed source={{ uri: `${OTHER_SITES_BASE_URL}/visualisation/${id}/embed` }} title={title} height={height} />
    </LazyChart>
  );
  return (
    <View style={{ paddingTop: wp(8), paddingHorizontal: wp(5.8), gap: wp(4) }}>
      <Title value="Team Composition" />
      <Text variant="regular.h8">
        We ask others to be open, so we start with ourselves. A newsroom whose people come from many backgrounds also
        sees more. Here is who we are by caste, gender, faith and sexuality, as reported by our staff.
      </Text>
      {allStaffCharts.map(renderChart)}
      <Text accessibilityRole="header" aria-level={3} variant="bold.h6" style={styles.centred}>
        Team Leads
      </Text>
      {teamLeadCharts.map(renderChart)}
    </View>
  );
}

const styles = StyleSheet.create({ chartFrame: { overflow: "hidden" }, centred: { textAlign: "center" } });
