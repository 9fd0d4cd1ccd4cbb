import { useFontSizesByRole } from "../../theme/useFontSizesByRole";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { ErrorText } from "../ErrorText";

/** Error message for the whole form, not for a single field. */
export function CommonError({ message }: { message: string }) {
  const { typography } = useFontStyleHooks();
  const { note } = useFontSizesByRole();
  const { space } = useSpacing();
  return <ErrorText message={message} style={[typography.medium[note], { marginTop: space.md }]} />;
}
