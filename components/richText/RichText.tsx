import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { type Block, type Run, readHtml } from './blocks';
import type { Paper } from './look';
import { Picture } from './Picture';
import { Table } from './Table';

interface RichTextProps extends Omit<Paper, 'text'> {
  html: string;
  fontSize?: number;
  color?: string;
}

/** A text from the school's editors, in the client's typography. Nothing in it is run, and no link leads anywhere. */
export function RichText({ html, look, room, fontSize = 14, color = '#333333', onPicture }: RichTextProps) {
  const blocks = readHtml(html, { ...look, fontSize });
  const text = { fontSize, color, lineHeight: look.lineHeight };
  return <Blocks blocks={blocks} paper={{ look, text, room, onPicture }} />;
}

interface BlockProps<B extends Block> {
  block: B;
  paper: Paper;
}

function Blocks({ blocks, paper }: { blocks: readonly Block[]; paper: Paper }) {
  const drawn = blocks.map((block, index) => {
    // A large picture comes in pieces that must stay joined.
    const isJoined = !!paper.look.pictureOutset && isPictures(block) && isPictures(blocks[index - 1]);
    const top = index && block.apart && !isJoined ? paper.look.gap : 0;
    return block.kind === 'text' ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place.
      <Line block={block} key={index} paper={paper} top={top} />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place.
      <View key={index} style={{ marginTop: top }}>
        <Structure block={block} paper={paper} />
      </View>
    );
  });
  return drawn.length === 1 ? drawn[0] : <View>{drawn}</View>;
}

function Structure({ block, paper: around }: BlockProps<Exclude<Block, { kind: 'text' }>>) {
  // What it holds has no margins of the text beside it.
  const paper = { ...around, look: { ...around.look, pictureOutset: undefined } };
  switch (block.kind) {
    case 'item':
      return (
        <View style={styles.item}>
          <Label style={[paper.text, styles.marker]}>{block.marker}</Label>
          <View style={styles.content}>
            <Blocks blocks={block.blocks} paper={paper} />
          </View>
        </View>
      );
    case 'table':
      return (
        <Table
          centred={paper.look.centredCells}
          drawCell={({ blocks }) => (
            <Blocks blocks={blocks} paper={{ ...paper, text: { ...paper.text, color: cellText } }} />
          )}
          fontSize={paper.text.fontSize}
          room={paper.room}
          rows={block.rows}
        />
      );
    case 'rule':
      return <View style={styles.rule} />;
  }
}

const isText = (run: Run) => 'text' in run && run.text.trim() !== '';
const isPictures = (block: Block | undefined) =>
  block?.kind === 'text' && block.runs.some((run) => 'picture' in run) && !block.runs.some(isText);

/** Lines of text with what stands in them; pictures without text get lines of their own. */
function Line({ block, paper, top }: BlockProps<Extract<Block, { kind: 'text' }>> & { top: number }) {
  const { runs, align } = block;
  const pictures = runs.flatMap((run) => ('picture' in run ? [run.picture] : []));
  if (isPictures(block)) {
    const outset = paper.look.pictureOutset ?? 0;
    const wide = { ...paper, room: (window: number) => paper.room(window) + 2 * outset };
    return (
      <View
        style={[{ marginTop: top, marginHorizontal: -outset }, (align === 'center' || outset > 0) && styles.centred]}
      >
        {pictures.map((picture, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place.
          <Picture key={index} paper={wide} picture={picture} />
        ))}
      </View>
    );
  }
  // A line grows with a formula's picture only where its height is left open.
  const tallest = Math.max(...runs.map((run) => ('text' in run && run.style?.fontSize) || 0));
  const lineHeight = pictures.length ? undefined : Math.max(paper.look.lineHeight, tallest * 1.4);
  return (
    <Label selectable={paper.look.selectable} style={[paper.text, { lineHeight, textAlign: align, marginTop: top }]}>
      {runs.map((run, index) =>
        'picture' in run ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a run is its place.
          <Picture inText key={index} paper={paper} picture={run.picture} />
        ) : run.style ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a run is its place.
          <Label key={index} style={run.style}>
            {run.text}
          </Label>
        ) : (
          run.text
        ),
      )}
    </Label>
  );
}

/** Cells are white, whatever the page. */
const cellText = '#333333';

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  marker: { minWidth: 20 },
  content: { flex: 1 },
  rule: { height: 1, marginVertical: 8, backgroundColor: '#E5E5E5' },
  centred: { alignItems: 'center' },
});
