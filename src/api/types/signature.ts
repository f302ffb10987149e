/** The company that applies for an electronic signature, and who speaks for it. */
export type SignatureCompany = {
  orgName: string;
  orgCode: string;
  legalRepName: string;
  legalRepIdNo: string;
};

export type SignatureApplication = SignatureCompany & {
  /** 1 to 4. */
  state: number;
  /** 1 legal representative, 2 agent, 3 person. */
  authType: number;
  verifyType: number;
  /** How far the application has come, counted from 0. */
  step: number;
};
