import { followsReader } from "../../theme/testing/followsReader";
import { Kit } from "./Kit";

followsReader(<Kit />);
