import { defineComponent, type PropType, type SlotsType, type VNode } from 'vue'
import type { TableColumnSpec, TableSort } from './columns'

/** Declares a column inside `WynTable`, for cells that need a slot. The table reads it and never draws it. */
export default defineComponent({
  props: {
    type: String as PropType<TableColumnSpec['type']>,
    label: String,
    prop: String,
    width: Number,
    fixed: { type: [Boolean, String] as PropType<TableColumnSpec['fixed']>, default: undefined },
    align: String as PropType<TableColumnSpec['align']>,
    selectList: Array as PropType<string[]>,
    overflow: Boolean,
    disabledSort: Boolean,
    unit: String,
    defaultSortMode: String as PropType<TableColumnSpec['defaultSortMode']>,
  },
  emits: {
    changeSort: (_sort: TableSort) => true,
    changeSelect: (_choice: { item: string; index: number }) => true,
    changeExplain: () => true,
  },
  slots: Object as SlotsType<{ default: { row: any }; header: object }>,
  render: () => null,
})

/** The columns that stand in the table's slot, loops and conditions included. */
export function readColumns(nodes: VNode[] = []): TableColumnSpec[] {
  return nodes.flatMap((node) => {
    if (typeof node.type !== 'object') return Array.isArray(node.children) ? readColumns(node.children as VNode[]) : []
    const props = Object.fromEntries(
      Object.entries(node.props ?? {}).map(([name, value]) => [name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase()), value]),
    )
    for (const flag of ['fixed', 'overflow', 'disabledSort']) if (props[flag] === '') props[flag] = true
    const slots = node.children as { default?: (scope: object) => VNode[]; header?: () => VNode[] } | null
    return { ...props, cell: slots?.default && ((row: object) => slots.default!({ row })), header: slots?.header }
  })
}
