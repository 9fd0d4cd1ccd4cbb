import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";

export function PaymentSkeleton() {
  return (
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item width="60%" height={26} borderRadius={4} />
      <SkeletonPlaceholder.Item width="100%" height={130} borderRadius={8} marginTop={24} />
      <SkeletonPlaceholder.Item width="100%" height={150} borderRadius={8} marginTop={24} />
    </SkeletonPlaceholder>
  );
}
