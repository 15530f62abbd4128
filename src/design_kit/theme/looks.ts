/** What the kit's components draw otherwise from one release to the next: plain values, or tables by brand. */
export const looks = {}
