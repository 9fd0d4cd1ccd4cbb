import { writeIndex } from "./index";

writeIndex(__dirname);
