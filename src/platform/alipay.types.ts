export interface AlipayReply {
  /** "9000" once it is paid, as far as the phone knows: the studio has the last word. */
  resultStatus: string;
  memo: string;
  result: string;
}

export interface Alipay {
  /** Opens Alipay with the order text that the studio gave. Rejects where Alipay can't be reached. */
  pay(content: string): Promise<AlipayReply>;
}
