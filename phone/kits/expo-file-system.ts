export class File {
  exists = false;
  uri = "file:///";
  static downloadFileAsync = async () => new File();
}
export class Directory {
  list = () => [];
}
