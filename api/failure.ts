/** Why a call to the backend came to nothing. */
export class ApiFailure extends Error {
  /** The server itself refuses the token, so that asking again is no use. A firewall on the way refuses nothing. */
  readonly isRefusal: boolean;
  /** The server gave no reason of its own: the text only puts the status into words. */
  readonly isGeneral: boolean;
  /** The partner has been told in the message dialog. */
  isShown = false;

  constructor(
    /** What the failure has to say: as a rule a text, else the server's own record, or nothing. */
    readonly reason?: unknown,
    /** The server's status; absent when no answer came. */
    readonly status?: number,
    { isRefusal = false, isGeneral = false } = {},
  ) {
    super(typeof reason === 'string' ? reason : 'The request failed');
    this.isRefusal = isRefusal;
    this.isGeneral = isGeneral;
  }
}

/** The answer came after the partner who asked had logged out: it concerns nobody. */
export class LateAnswer extends Error {}

/** The first text in a server's error record, however deep it lies. */
export function errorHandler(body: unknown): string | undefined {
  if (typeof body === 'string') return body;
  return typeof body === 'object' && body !== null ? errorHandler(Object.values(body)[0]) : undefined;
}
