/** The questions that students often ask, with their answers. */
export const questions = [
  { question: '视频无法播放/卡顿？', answer: '检查网络信号强度，必要时切换网络' },
  { question: 'App闪退/崩溃怎么办？', answer: '关闭并重新启动App,如仍有问题，请联系我们' },
  {
    question: '在哪里观看已下载视频？',
    answer: '进入【我的中心】页面，点击【我的下载】查看已下载文件，点击目标文件即可离线打开。',
  },
];
