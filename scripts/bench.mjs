// Measures the app: size, time to the first story card, scrolling, memory. Leave the machine alone meanwhile.
import { install } from "./ready.mjs";

install();
const { tsImport } = await import("tsx/esm/api");
await tsImport("./bench/bench.ts", import.meta.url);
