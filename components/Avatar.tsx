import { StyleSheet } from 'react-native';
import { picture } from '../core/settings';
import { RemotePicture } from './RemotePicture';
import { colors, size } from './theme';

/** The picture of a student or a teacher; without one, the school's own. */
export const Avatar = ({ address, width = 48 }: { address?: string | null; width?: number }) => (
  <RemotePicture
    source={{ uri: address || picture('/tvl_we_app/teacher/33.jpg') }}
    style={[styles.avatar, { width: size(width), height: size(width), borderRadius: size(width) / 2 }]}
  />
);

const styles = StyleSheet.create({ avatar: { backgroundColor: colors.brandSoft } });
