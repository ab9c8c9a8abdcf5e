import axios, { AxiosError, type InternalAxiosRequestConfig } from "axios";

interface BackendRequest {
  method?: string;
  url: string;
  headers: object;
  payload?: unknown;
}

interface BackendAnswer {
  statusCode: number;
  statusMessage: string;
  headers: Record<string, string>;
  payload: string;
}

/** The local back end, handed in by the tests' environment. */
declare const backend: { now: number; request(request: BackendRequest): Promise<BackendAnswer> };

/** The app's clock begins where the back end's stands. */
export const getBackendTime = () => backend.now;

const ADDRESS = "http://localhost:4810";

/** Connects the app to the local back end, without a network. Call it before the app loads. */
export function connectBackend(): void {
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const url = axios.getUri(config);
    if (!url.startsWith(`${ADDRESS}/`))
      throw new AxiosError(`Nobody answers at ${url}`, "ERR_NETWORK", config);
    const { method, headers, data: payload } = config;
    const answer = await backend.request({
      method: method?.toUpperCase(),
      url,
      headers: { ...headers },
      payload,
    });
    const response = {
      data: answer.payload && JSON.parse(answer.payload),
      status: answer.statusCode,
      statusText: answer.statusMessage,
      headers: answer.headers,
      config,
    };
    if (answer.statusCode < 400) return response;
    throw new AxiosError(answer.statusMessage, undefined, config, undefined, response);
  };
}
