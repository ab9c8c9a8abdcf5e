/** "/search" is a link of the brand's web site and leads to the results. */
export { NotFoundScreen as default } from "@/start-up/links/NotFoundScreen";
