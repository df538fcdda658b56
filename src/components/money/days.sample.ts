/** What charts with sample data tell of: months, trading days and years, up to the same day. */
export const dates = ['03', '04', '05', '06', '07', '08', '09', '10', '11', '12'].map((month) => `2021-${month}-03`)
export const days = [
  ...['10', '11', '12', '15', '16', '17', '18', '19', '22', '23', '24', '25', '26', '29', '30'].map((day) => `2021-11-${day}`),
  ...['01', '02', '03'].map((day) => `2021-12-${day}`),
]
export const years = [2017, 2018, 2019, 2020, 2021]
