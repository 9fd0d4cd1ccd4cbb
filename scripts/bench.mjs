// Measures bundle sizes, time to the first story card, dropped frames and memory. Keep the machine idle while it runs.
import { install } from "./ready.mjs";

install();
const { tsImport } = await import("tsx/esm/api");
await tsImport("./bench/bench.ts", import.meta.url);
