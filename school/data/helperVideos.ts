/** The learning assistant's videos, by major. */
export const helperVideos: Record<number, object[]> = {
  3: [
    {
      id: 1,
      title: '如何高效刷题',
      desc: '三轮刷题法，每一轮都有目标',
      video_url: '/files/videos/lesson.mp4',
      detail: '<p>第一轮按章节，第二轮做错题，第三轮限时测试。</p>',
    },
    {
      id: 2,
      title: '错题本这样用',
      desc: '做对三次再移除，记得更牢',
      video_url: '/files/videos/lesson.mp4',
      detail: '<p>给错题加上标签，考前只看同一类标签的题。</p>',
    },
    {
      id: 3,
      title: '不定项选择题的得分技巧',
      desc: '先选有把握的，少选也有分',
      video_url: '/files/videos/lesson.mp4',
      detail: '<p>没有把握的选项宁可不选。</p>',
    },
  ],
};
