import { View } from "react-native";

import type { StoreImage } from "../../data/records/shop";
import { AppImage } from "../AppImage";

const placeholder = require("../../src/assets/images/store.webp");

interface ProductImageProps {
  images: readonly StoreImage[];
  selectedImage?: StoreImage;
  height: number;
}

/** A single image, not a slider: the image of the selected variant, or else the first of `images`. */
export const ProductSlider = ({ images, selectedImage, height }: ProductImageProps) => (
  <View style={{ height }}>
    <AppImage
      source={selectedImage?.src ?? images[0]?.src ?? placeholder}
      contentFit="contain"
      style={{ width: "100%", height: "100%" }}
    />
  </View>
);
