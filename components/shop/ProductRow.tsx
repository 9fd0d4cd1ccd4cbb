import { FlatList, type ListRenderItem } from "react-native";

import type { StoreProduct } from "../../data/records/shop";
import { scrollToFocusProps } from "../../platform/screen/scrollToFocusProps";
import { useSpacing } from "../../theme/useSpacing";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { SectionErrorBoundary } from "../SectionErrorBoundary";
import { ProductCard, type ProductCardProps } from "./ProductCard";

interface ProductRowProps extends Omit<ProductCardProps, "product" | "width"> {
  products: readonly StoreProduct[];
  onLoadMore?: () => void;
}

/** Horizontal list of products. It can be long, so only the products near the screen are rendered. */
export function ProductRow({ products, onLoadMore, ...cardProps }: ProductRowProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const width = wp(isLandscape ? 27 : 54);
  const itemLength = width + space.lg;
  const renderItem: ListRenderItem<StoreProduct> = ({ item }) => (
    <SectionErrorBoundary resetKey={item}>
      <ProductCard {...cardProps} product={item} width={width} />
    </SectionErrorBoundary>
  );

  return (
    <FlatList
      horizontal
      scrollsToTop={false}
      {...scrollToFocusProps}
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      getItemLayout={(_, index) => ({ length: itemLength, offset: space.lg + itemLength * index, index })}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      onEndReached={onLoadMore}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: space.lg, paddingHorizontal: space.lg }}
    />
  );
}
