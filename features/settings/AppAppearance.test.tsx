import { deviceStorage } from "../../data/storage/deviceStorage";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { AppAppearance } from "./AppAppearance";

beforeAll(() => deviceStorage.setItem("accessAbleScreen", "seen"));

testFollowsSettings(<AppAppearance />);
