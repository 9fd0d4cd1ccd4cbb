import { FlatList, type ListRenderItem } from "react-native";

import type { StoreProduct } from "../../data/records/shop";
import { scrollToFocus } from "../../platform/screen/scrollToFocus";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SafetyNet } from "../SafetyNet";
import { ProductCard, type ProductCardProps } from "./ProductCard";

interface ProductRowProps extends Omit<ProductCardProps, "product" | "width"> {
  products: readonly StoreProduct[];
  onMore?: () => void;
}

/** Products side by side. There may be dozens: those far off are not drawn yet. */
export function ProductRow({ products, onMore, ...card }: ProductRowProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const width = wp(isLandscape ? 27 : 54);
  const stride = width + space.edge;
  const renderItem: ListRenderItem<StoreProduct> = ({ item }) => (
    <SafetyNet shows={item}>
      <ProductCard {...card} product={item} width={width} />
    </SafetyNet>
  );

  return (
    <FlatList
      horizontal
      {...scrollToFocus}
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      getItemLayout={(_, index) => ({ length: stride, offset: space.edge + stride * index, index })}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      onEndReached={onMore}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: space.edge, paddingHorizontal: space.edge }}
    />
  );
}
