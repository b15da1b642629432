/** The reply envelope of every call: `code` 0 is success, anything else a refusal that `msg` explains. */
export interface ApiResponse<Result = unknown> {
  code: number;
  msg: string;
  /** Null on every reply that the app made itself, as for a lost connection. */
  result: Result | null;
  /** Only on replies that the app made itself: the same text as `msg`. */
  message?: string;
}

export const succeeded = <Result>(
  reply: ApiResponse<Result>,
): reply is ApiResponse<Result> & { code: 0; result: Result } => reply.code === 0;

/** What a refusal tells the member; `otherwise` where the studio gives no reason. */
export const reasonOf = ({ msg }: ApiResponse, otherwise = '请求失败'): string => msg || otherwise;

export const CANCELLED = 499;
export const NO_REPLY = 999;
/** A write got no answer, and whether it stands could not be asked either. */
export const UNSURE = 998;
export const SIGN_IN_ENDED = 10005;

/** A reply that the app makes itself. */
export const success = <Result>(result: Result): ApiResponse<Result> => ({ code: 0, msg: '', result });

export const failure = (code: number, msg: string): ApiResponse<never> => ({
  code,
  msg,
  message: msg,
  result: null,
});

/** The same reply with what `read` makes of its result. */
export const mapResult = <From, To>(
  reply: ApiResponse<From>,
  read: (result: From) => To,
): ApiResponse<To> => ({
  ...reply,
  result: succeeded(reply) ? read(reply.result) : null,
});

/** Whether the studio agrees: a refusal is an answer too. */
export const agreed = ({ code, msg }: ApiResponse): ApiResponse<boolean> =>
  code === NO_REPLY ? failure(code, msg) : success(code === 0);

/** Neither done nor refused: what the app says then offers no other way to do the same. */
export const isUnsure = ({ code }: ApiResponse): boolean => code === UNSURE;

export const unsure = () => failure(UNSURE, '没有收到回复，还不确定是否成功。网络恢复后再试，不会重复提交');
