export { HotelImageGallery as default } from "@/screens/hotel/gallery/HotelImageGallery";
