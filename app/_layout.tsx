export { RootLayout as default } from "@/start-up/RootLayout";
