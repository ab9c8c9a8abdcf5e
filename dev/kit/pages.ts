/// <reference types="expo/types/metro-require" />
import type { ComponentType } from "react";

interface CataloguePage {
  /** In the list of pages. */
  title: string;
  default: ComponentType;
}

const files = require.context("../pages", false, /\.tsx$/);

/** Every file in `dev/pages` is a page, under its file's name. */
export const pages = files.keys().map((file) => ({
  name: file.replace(/^\.\/|\.tsx$/g, ""),
  page: files(file) as CataloguePage,
}));
