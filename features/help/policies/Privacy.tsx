import { PolicyPage } from "./PolicyPage";
import { privacyPolicy } from "./privacyPolicy";

export const Privacy = () => <PolicyPage routeName="Privacy" policy={privacyPolicy} />;
