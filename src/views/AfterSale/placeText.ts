/** A place, with whom to call there: "浙江省杭州市西湖区文三路478号 林夏/13800138000". */
export const placeText = (address?: string, name?: string, phone?: string) =>
  [address, [name, phone].filter(Boolean).join('/')].filter(Boolean).join(' ');
