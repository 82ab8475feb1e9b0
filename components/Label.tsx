import { Text, type TextProps } from 'react-native';

/** A text of the client: it keeps the design's size, whatever text size the phone is set to. */
export const Label = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
