import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { Kit } from "./Kit";

testFollowsSettings(<Kit />);
