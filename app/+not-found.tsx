export { NotFoundScreen as default } from "@/start-up/links/NotFoundScreen";
