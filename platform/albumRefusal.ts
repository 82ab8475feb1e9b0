/** The student has closed the album to the client: to try again later doesn't help. */
export class AlbumRefusal extends Error {
  override message = '您拒绝授权，分享失败';
}
