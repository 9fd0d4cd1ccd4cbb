import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { EmptyState } from "../../components/loading/EmptyState";
import { WithScreenStates } from "../../components/loading/WithScreenStates";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

const queue = require("../../src/assets/images/queue_state.webp");

/** Widths in per cent of the window: lines for the top of the page, pairs for the entries, and two groups more. */
const shape = [
  [90],
  [90],
  [90],
  ...Array(4).fill([43.5, 43.5]),
  [90],
  [90],
  [90],
  [90],
  [90],
  [90],
] as readonly (readonly number[])[];

function MenuSkeleton() {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space, corner } = useRhythm();
  const block = { height: wp(15), borderRadius: corner.card, backgroundColor: colors.loaderBg };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading, please wait"
      style={[styles.page, { paddingVertical: space.edge, gap: space.near, backgroundColor: colors.white }]}
    >
      {shape.map((widths, row) => (
        <View key={row} style={[styles.row, { width: wp(90) }]}>
          {widths.map((width, column) => (
            <View key={column} style={[block, { width: wp(width) }]} />
          ))}
        </View>
      ))}
    </View>
  );
}

interface WithMenuScreenStatesProps extends PropsWithChildren {
  loading: boolean;
  isEmpty: boolean;
}

/** The menu, or the shape of it while it is fetched for the first time. */
export const WithMenuScreenStates = ({ children, ...states }: WithMenuScreenStatesProps) => (
  <ContainerView>
    <WithScreenStates
      {...states}
      renderLoadingState={() => <MenuSkeleton />}
      renderEmptyState={() => <EmptyState vector={queue} title="No Menu" />}
    >
      {children}
    </WithScreenStates>
  </ContainerView>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", overflow: "hidden" },
  row: { flexDirection: "row", justifyContent: "space-between" },
});
