import { useEffect, useRef } from "react";

import { AppImage } from "../../../components/AppImage";
import { ProductSlider } from "../../../components/shop/ProductSlider";
import { Swiper, type SwiperHandle } from "../../../components/swiper/Swiper";
import type { StoreImage } from "../../../data/records/shop";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface ProductDetailSliderProps {
  /** Product name, for the accessibility label. */
  name: string;
  images: readonly StoreImage[];
  /** Image of the selected variant. When the user selects another variant, the slider scrolls to its image. */
  selectedImage?: StoreImage;
}

export function ProductDetailSlider({ name, images, selectedImage }: ProductDetailSliderProps) {
  const { wp, isLandscape } = useWindowSizes();
  const swiper = useRef<SwiperHandle>(null);
  const selectedPage = images.findIndex(({ id }) => id === selectedImage?.id);
  const height = wp(isLandscape ? 30 : 70);

  useEffect(() => {
    if (selectedPage >= 0) swiper.current?.goToPage(selectedPage);
  }, [selectedPage]);

  if (!images.length) return <ProductSlider images={images} height={height} />;
  return (
    <Swiper ref={swiper} pageWidth={wp(100)} gap={0}>
      {images.map(({ id, src }) => (
        <AppImage key={id} label={name} source={src} contentFit="contain" style={{ width: "100%", height }} />
      ))}
    </Swiper>
  );
}
