interface PaperGroup {
  id: number;
  name: string;
  papers: { id: number; name: string; announced?: boolean }[];
}

/** The paper lists of every subject: 1 forecasts, 2 past papers, 3 selected papers. */
export const paperLists: Record<number, PaperGroup[]> = {
  1: [
    {
      id: 8101,
      name: '考前冲刺卷',
      papers: [
        { id: 11, name: '冲刺押题卷（一）' },
        { id: 12, name: '冲刺押题卷（二）', announced: true },
      ],
    },
  ],
  2: [
    {
      id: 8201,
      name: '近两年真题',
      papers: [
        { id: 21, name: '2025年真题（考生回忆版）' },
        { id: 22, name: '2024年真题（考生回忆版）' },
      ],
    },
    { id: 8202, name: '更早的真题', papers: [{ id: 23, name: '2022年真题（考生回忆版）' }] },
  ],
  3: [
    {
      id: 8301,
      name: '名师精选',
      papers: [
        { id: 31, name: '基础巩固卷' },
        { id: 32, name: '能力提升卷' },
      ],
    },
  ],
};
