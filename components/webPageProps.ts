/** What a page says to the client: a text, as a phone's web view hands it over. */
export interface PageMessageEvent {
  nativeEvent: { data: string };
}

export interface WebPageProps {
  address: string;
  onMessage?: (event: PageMessageEvent) => void;
}
