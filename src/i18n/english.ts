/** English by the Chinese text. A piece of a longer text carries the blanks that the English needs around it. */
const texts: Record<string, string> = {
  确定: 'OK',
  取消: 'Cancel',
  确认: 'Confirm',
  返回: 'Back',
  关闭: 'Close',
  保存: 'Save',
  提交: 'Submit',
  删除: 'Delete',
  编辑: 'Edit',
  重试: 'Retry',
  完成: 'Done',
  中文: 'Chinese',
  英文: 'English',
  加载中: 'Loading',
  '加载中...': 'Loading...',
  系统异常请稍后再试: 'System error. Please try again later.',
  请输入内容: 'Please enter content',

  首页: 'Home',
  发现: 'Discover',
  音乐: 'Music',
  约课: 'Classes',
  文章: 'Articles',
  我的: 'Me',

  用户协议与隐私政策: 'User Agreement and Privacy Policy',
  '感谢您选择Orvelle。开始使用前，请阅读并了解':
    'Thank you for choosing Orvelle. Before you start, please read the ',
  '《隐私政策》': 'Privacy Policy',
  和: ' and the ',
  '《用户协议》': 'User Agreement',
  '。其中说明了我们如何提供服务，以及如何收集、使用、保存和保护您的个人信息。点击“同意并继续”表示您已阅读并同意以上内容。':
    '. They explain how we provide our services and how we collect, use, keep and protect your personal information. By tapping “Agree and continue” you confirm that you have read and accept them.',
  暂不同意: 'Not now',
  同意并继续: 'Agree and continue',
  '保存中...': 'Saving...',
  暂未同意: 'Not accepted yet',
  '在您同意前，我们不会启动账号恢复、业务请求、统计分析或诊断上报。您可以先查看隐私政策，再重新选择。':
    'Until you agree, we do not restore your account, send requests, run analytics or report diagnostics. You can read the Privacy Policy first and then choose again.',
  查看隐私政策: 'Read the Privacy Policy',
  重新了解并选择: 'Back to the choice',
  '暂时无法打开，请稍后重试': 'Cannot be opened right now. Please try again later.',
  '未能保存您的选择，请重试': 'Your choice could not be saved. Please try again.',

  '页面打开失败，请重试': 'This page could not be opened. Please try again.',
  s跳过: 's Skip',

  发现更多精彩内容: 'Find out what is on',
  发现更多音乐内容: 'Music for your practice',
  发现更多文章内容: 'Stories and advice',
  搜索: 'Search',
  消息: 'Messages',
  重新加载: 'Reload',
  '加载失败，点按重试': 'Could not be loaded. Tap to try again.',
  页面不存在: 'This page does not exist',
  '直播/回放': 'Live / replay',

  '请求超时，请检查本地服务或网络后重试': 'The request timed out. Check your connection and try again.',
  '网络连接失败，请检查本地服务或网络后重试': 'No connection. Check your network and try again.',
  '请求失败，请稍后重试': 'The request failed. Please try again later.',

  我的预约: 'My classes',
  刷新: 'Refresh',
  课表暂未更新: 'The schedule could not be refreshed',
  当前内容会继续保留: 'What is here stays in view',
  预约安排暂未更新: 'The schedule could not be loaded',
  '稍后再来看看，或点击刷新获取最新安排': 'Come back later, or tap Refresh to try again',
  暂未开通预约: 'Booking is not open yet',
  请联系门店工作人员开通预约服务: 'Please ask the staff of your studio to open it for you',
  '门店信息已更新，正在重新加载': 'The studios have changed. Loading again.',
  '现在取消将扣除 {{hours}} 课时，确定取消吗？':
    'Cancelling now will deduct {{hours}} class hours. Continue?',
  订单号: 'Order No.: ',
  剩: 'Remaining ',
  门: ' courses',

  马来西亚: 'Malaysia',
};

/**
 * A map answers only for the keys listed above, while a plain object would also find inherited
 * names such as 'constructor'. Keys match to the character: '加载中' and '加载中...' are separate
 * entries. Blanks at the edges of a value count, because pieces are drawn side by side: '剩', 2,
 * '门' reads "Remaining 2 courses" only thanks to the blank after 'Remaining' and the one before
 * 'courses'. A placeholder such as `{{hours}}` has to keep the same name in key and value, since
 * it is filled after the lookup. `ReadonlyMap` guards against changes at compile time only.
 */
export const table: ReadonlyMap<string, string> = new Map(Object.entries(texts));
