import { View } from "react-native";

import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";
import { useWindowSizes } from "../../../theme/useWindowSizes";

export function TeamSkeleton() {
  const { wp } = useWindowSizes();
  const cornerProps = { borderRadius: wp(0.8) };
  return (
    <View style={{ padding: wp(5.8) }}>
      <SkeletonPlaceholder>
        <SkeletonPlaceholder.Item gap={wp(7)}>
          <SkeletonPlaceholder.Item width="100%" height={wp(45)} {...cornerProps} />
          <SkeletonPlaceholder.Item width="100%" height={wp(10)} {...cornerProps} />
          {[1, 2, 3].map((row) => (
            <SkeletonPlaceholder.Item key={row} flexDirection="row" justifyContent="space-between">
              <SkeletonPlaceholder.Item width="48%" height={wp(52)} {...cornerProps} />
              <SkeletonPlaceholder.Item width="48%" height={wp(52)} {...cornerProps} />
            </SkeletonPlaceholder.Item>
          ))}
        </SkeletonPlaceholder.Item>
      </SkeletonPlaceholder>
    </View>
  );
}
