export default class EventSource {}
