import { permission } from "../permission";

export { permission as getCalendarPermissions, permission as requestCalendarPermissions };
export const getCalendars = async () => [];
export const getDefaultCalendarSync = () => ({ id: "mine" });
export const EntityTypes = { EVENT: "event" };
