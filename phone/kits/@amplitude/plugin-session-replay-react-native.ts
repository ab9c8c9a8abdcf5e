export class SessionReplayPlugin {
  async stop() {}
}
