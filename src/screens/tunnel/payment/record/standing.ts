export { getStanding, type Standing } from "@/constants/bookingMarkings";
