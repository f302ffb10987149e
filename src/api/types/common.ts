/** A number, or its digits as text. A query carries both alike. */
export type Digits = number | string;

/** Asks for one page of a list, counted from 1. */
export type Paging = {current: Digits; pageSize: Digits};

export type Page<Row> = {data: Row[]; totalCount: number};

/** A moment in milliseconds since 1970. */
export type Milliseconds = number;

/** A yes or no that the gateway tells as 1 or 0. */
export type Flag = 0 | 1;
