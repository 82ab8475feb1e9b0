export const teachers = [
  { id: 1, nickname: '陈静怡' },
  { id: 2, nickname: '周明远' },
  { id: 3, nickname: '何佳' },
  { id: 4, nickname: '许文博' },
  { id: 5, nickname: '梁思齐' },
  { id: 6, nickname: '方若兰' },
];
