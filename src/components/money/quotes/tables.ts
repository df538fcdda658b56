import { bonds, convertibleBonds } from './bondTables'
import { cash, closedFunds, etf, lof, qdii } from './fundTables'
import type { QuoteTableSpec } from './quoteTable'
import { comparison, dividendYield, newShares } from './shareTables'

/** The tables of the fixed-income section, in the order of its tabs. */
export const tables: QuoteTableSpec[] = [convertibleBonds, dividendYield, newShares, qdii, bonds, cash, lof, etf, closedFunds, comparison]
