export class SessionReplayPlugin {}
