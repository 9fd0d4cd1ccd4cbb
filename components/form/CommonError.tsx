import { useFontLevels } from "../../theme/useFontLevels";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { ErrorText } from "../ErrorText";

/** Error that concerns the whole form. */
export function CommonError({ message }: { message: string }) {
  const { typography } = useFontStyleHooks();
  const { note } = useFontLevels();
  const { space } = useSpacing();
  return <ErrorText message={message} style={[typography.medium[note], { marginTop: space.md }]} />;
}
