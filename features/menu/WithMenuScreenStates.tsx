import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Widths of the skeleton's blocks, row by row, in per cent of the window's width. */
const skeletonRows: readonly (readonly number[])[] = [
  ...Array<number[]>(3).fill([90]),
  ...Array<number[]>(4).fill([43.5, 43.5]),
  ...Array<number[]>(6).fill([90]),
];

function MenuSkeleton() {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space, corner } = useSpacing();
  const blockStyle = { height: wp(15), borderRadius: corner.card, backgroundColor: colors.loaderBg };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading, please wait"
      style={[styles.page, { paddingVertical: space.lg, gap: space.sm, backgroundColor: colors.white }]}
    >
      {skeletonRows.map((widths, row) => (
        <View key={row} style={[styles.row, { width: wp(90) }]}>
          {widths.map((width, column) => (
            <View key={column} style={[blockStyle, { width: wp(width) }]} />
          ))}
        </View>
      ))}
    </View>
  );
}

/** Wraps the content of the menu screen, and shows a skeleton in its place while `loading` is true. */
export const WithMenuScreenStates = ({ loading, children }: PropsWithChildren<{ loading: boolean }>) => (
  <ContainerView>{loading ? <MenuSkeleton /> : children}</ContainerView>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", overflow: "hidden" },
  row: { flexDirection: "row", justifyContent: "space-between" },
});
