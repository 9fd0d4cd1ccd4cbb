import { View } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Sheet } from "../../../components/overlay/Sheet";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";
import { useStoryFont } from "../../../theme/useStoryFont";

interface MoreProps {
  visible: boolean;
  onNotes: () => void;
  onMark: () => void;
  onShare: () => void;
  onClose: () => void;
}

/** What else can be done with the episode. Its words are English in both editions. */
export function More({ visible, onNotes, onMark, onShare, onClose }: MoreProps) {
  const { space, touch } = useRhythm();
  const fontFamily = useStoryFont();
  const rows = [
    { text: "Read Notes", icon: "newspaper-outline|Ionicons", hint: "Select to read notes", press: onNotes },
    { text: "Mark as played", icon: "plus|Feather", hint: "Select to mark as played", press: onMark },
    { text: "Share", icon: "share|Feather", hint: "Select to share", press: onShare },
    { text: "Close this", label: "Close", icon: "x|Feather", hint: "Select to close", press: onClose },
  ];
  return (
    <Sheet visible={visible} ground="#000" label="Podcast Settings Modal" onClose={onClose}>
      <View>
        {rows.map(({ text, label = text, icon, hint, press }) => (
          <Press
            key={text}
            accessibilityLabel={label}
            accessibilityHint={hint}
            onPress={press}
            style={{ minHeight: touch + space.near, flexDirection: "row", alignItems: "center", gap: space.apart }}
          >
            {GetIcon(icon, "#fff", 24)}
            <Text set="regular.h6" style={{ color: "#fff", fontFamily }}>
              {text}
            </Text>
          </Press>
        ))}
      </View>
    </Sheet>
  );
}
