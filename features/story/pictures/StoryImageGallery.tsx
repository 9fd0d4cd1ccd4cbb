import { useState } from "react";
import { View } from "react-native";

import type { CmsStoryElement } from "../../../data/records/story";
import { useRhythm } from "../../../theme/useRhythm";
import { GalleryImageCard } from "./GalleryImageCard";
import { PictureViewer } from "./PictureViewer";

const SHAPE = 2.2;

/** Pictures one under another, cut to one height. Each can be seen whole, by itself. */
export function StoryImageGallery({ element }: { element: CmsStoryElement }) {
  const { space } = useRhythm();
  const [shown, setShown] = useState<CmsStoryElement>();
  return (
    <View style={{ gap: space.edge }}>
      {element["story-elements"]?.map((picture) => (
        <GalleryImageCard
          key={picture.id}
          element={picture}
          shape={SHAPE}
          showCaption
          setExpand={() => setShown(picture)}
        />
      ))}
      <PictureViewer picture={shown} onClose={() => setShown(undefined)} />
    </View>
  );
}
