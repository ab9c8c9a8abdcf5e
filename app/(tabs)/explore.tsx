export { SearchTabScreen as default } from "@/screens/search/SearchTabScreen";
