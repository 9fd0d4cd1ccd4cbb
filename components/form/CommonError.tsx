import { useFontSizesByRole } from "../../theme/useFontSizesByRole";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useSpacing } from "../../theme/useSpacing";
import { ErrorText } from "../ErrorText";

/** Error that concerns the whole form. */
export function CommonError({ message }: { message: string }) {
  const { typography } = useFontStyleHooks();
  const { note } = useFontSizesByRole();
  const { space } = useSpacing();
  return <ErrorText message={message} style={[typography.medium[note], { marginTop: space.md }]} />;
}
