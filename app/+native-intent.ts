export { redirectSystemPath } from "@/start-up/links/redirectSystemPath";
