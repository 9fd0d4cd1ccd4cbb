import { Text } from "../../../components/text/Text";
import { useTextLevels } from "../../../components/text/useTextLevels";
import { useAnnounceAlert } from "../../../components/useAnnounceAlert";
import { useRhythm } from "../../../components/useRhythm";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useTheme } from "../../../theme/useTheme";

/** What went wrong with a form as a whole. */
export function CommonError({ message }: { message: string }) {
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { note } = useTextLevels();
  const { space } = useRhythm();
  useAnnounceAlert({ error: message });
  if (!message) return null;
  return (
    <Text
      accessible
      accessibilityRole="alert"
      accessibilityLiveRegion="assertive"
      accessibilityLabel={`Error: ${message}`}
      style={[typography.medium[note], { color: colors.red, marginTop: space.apart }]}
    >
      {message}
    </Text>
  );
}
