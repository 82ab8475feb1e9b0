/** The tags that a student can put on a question answered wrong; their ids are texts. */
export const errorTags = [
  { id: '1', tag_name: '粗心大意' },
  { id: '2', tag_name: '概念模糊' },
  { id: '3', tag_name: '计算错误' },
  { id: '4', tag_name: '审题不清' },
  { id: '5', tag_name: '思路错误' },
  { id: '6', tag_name: '完全不会' },
];
