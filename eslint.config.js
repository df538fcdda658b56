import js from '@eslint/js'
import compat from 'eslint-plugin-compat'
import vue from 'eslint-plugin-vue'
import ts from 'typescript-eslint'

/** What iOS 15.4 or Chrome 108 lacks, and neither the type check nor `compat` finds. */
const tooNew = [
  ...['AbortSignal.any', 'AbortSignal.timeout', 'URL.canParse', 'URL.parse'],
  ...['.toReversed', '.toSorted', '.toSpliced', '.with'],
  ...['.checkVisibility', '.hidePopover', '.requestSubmit', '.roundRect', '.showPicker', '.showPopover', '.startViewTransition'],
].map((name) => {
  const [object, property] = name.split('.')
  return { ...(object && { object }), property, message: 'Older phones lack this function.' }
})

const only = (module) => `Use ${module}: only that module touches this.`

export default ts.config(
  { ignores: ['dist', 'data', 'node_modules'] },
  js.configs.recommended,
  { rules: { 'no-empty': ['error', { allowEmptyCatch: true }] } },
  ts.configs.recommended,
  vue.configs['flat/essential'],
  {
    files: ['**/*.{ts,vue}'],
    languageOptions: { parserOptions: { parser: ts.parser } },
    rules: {
      'no-undef': 'off', // the type check knows better
      'vue/multi-word-component-names': 'off',
      'vue/no-mutating-props': ['error', { shallowOnly: true }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_$' }],
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-unused-expressions': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,vue}'],
    plugins: { compat },
    rules: {
      'compat/compat': 'error', // reads `browserslist` in package.json
      'no-restricted-properties': ['error', ...tooNew],
      'vue/no-v-html': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: ':matches(ImportDeclaration, ImportExpression)[source.value=/^@.pages./]',
          message: 'Only main.ts knows the files of pages: hot reload would double what imports one. Pages open by their path.',
        },
      ],
      'no-restricted-globals': [
        'error',
        { name: 'fetch', message: only('ask() or $ajax from @/common/ajax') },
        { name: 'localStorage', message: only('@/platform/storage') },
        { name: 'sessionStorage', message: only('@/platform/storage') },
        { name: 'alert', message: only('$showTips from @/platform/toast') },
        { name: 'confirm', message: only('showModal from @/platform/toast') },
      ],
    },
  },
  {
    files: ['scripts/**', '*.js'],
    languageOptions: {
      globals: { process: 'readonly', console: 'readonly', window: 'readonly' },
    },
  },
  { files: ['src/components/wyn/RichText.vue'], rules: { 'vue/no-v-html': 'off' } },
  { files: ['src/common/ajax.ts', 'src/platform/*.ts'], rules: { 'no-restricted-globals': 'off' } },
)
