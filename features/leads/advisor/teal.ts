/** What is chosen or alive in Advisor Connect. */
export const TEAL = '#46c3b3';
