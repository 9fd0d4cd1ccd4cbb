import { ErrorText } from "../../../components/ErrorText";
import { useTextLevels } from "../../../components/text/useTextLevels";
import { useRhythm } from "../../../components/useRhythm";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";

/** What went wrong with a form as a whole. */
export function CommonError({ message }: { message: string }) {
  const { typography } = useFontStyleHooks();
  const { note } = useTextLevels();
  const { space } = useRhythm();
  return <ErrorText message={message} style={[typography.medium[note], { marginTop: space.apart }]} />;
}
