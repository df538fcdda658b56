export const nickNameRule = '昵称只能使用2-16个字以内的汉字、字母、数字、下划线'

/** Nothing is trimmed: a space anywhere breaks the rule. */
export const isNickName = (text: string): boolean => /^(?!_)[A-Za-z\d_\u4e00-\u9fa5]{1,15}[A-Za-z\d\u4e00-\u9fa5]$/.test(text)
