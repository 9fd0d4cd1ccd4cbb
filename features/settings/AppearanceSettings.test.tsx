import { followsReader } from "../../theme/testing/followsReader";
import { AppearanceSettings } from "./AppearanceSettings";

followsReader(<AppearanceSettings />);
