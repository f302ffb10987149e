const EMAIL = /[A-Za-z0-9_-]+(\.[A-Za-z0-9_-]+)*@[A-Za-z0-9_-]+(\.[A-Za-z0-9_-]+)+/.source;
const PHONE = /1[3-9]\d{9}/.source;

/** What a typed value must look like, whole. */
export const PATTERN_MAPS = {
  /** 8 to 20 letters and digits, some of each. */
  password: /^(?!\d+$)(?![A-Za-z]+$)[A-Za-z0-9]{8,20}$/,
  email: new RegExp(`^${EMAIL}$`),
  phone: new RegExp(`^${PHONE}$`),
  phoneAndEmail: new RegExp(`^(?:${PHONE}|${EMAIL})$`),
  tel: /^(0\d{2,3}-)?\d{7,8}(-\d{3,})?$/,
  smsCode: /^\d{6}$/,
  /** Holds while an amount is being typed, too. */
  money: /^\d*(\.\d{0,2})?$/,
  weight: /^\d*(\.\d{0,3})?$/,
  quantity: /^[1-9]\d*$/,
};
