import { deviceStorage } from "../../data/storage/deviceStorage";
import { followsReader } from "../../theme/testing/followsReader";
import { AppAppearance } from "./AppAppearance";

beforeAll(() => deviceStorage.setItem("accessAbleScreen", "seen"));

followsReader(<AppAppearance />);
