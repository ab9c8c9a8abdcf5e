export { version as nativeApplicationVersion } from "../../package.json";
