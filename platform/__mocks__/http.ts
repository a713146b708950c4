const { Answer } = jest.requireActual('../http');

export { Answer };
export const send = jest.fn();
export const sendForBytes = jest.fn();
export const abortReads = jest.fn();
