/** What stands over every ranking. */
export const head = {
  title: '认购人数',
  day: '2021-05-17',
  text: '从业5年以上,复合年化回报超过10%,历史最大回撤最低的基金经理。',
}
