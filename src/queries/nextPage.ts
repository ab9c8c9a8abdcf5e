export interface Page {
  pagination?: { page: number; lastPage: number };
}

/** The number of the page after this one; none after the last, nor when nothing was found (`lastPage` 0). */
export function nextPage({ pagination }: Page): number | undefined {
  return pagination && pagination.page < pagination.lastPage ? pagination.page + 1 : undefined;
}
