export { CSContact as default } from "@/screens/reservation/CSContact";
