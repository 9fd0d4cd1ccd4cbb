import type { AxiosInstance } from "axios";

export type HttpClient = AxiosInstance;
