// A phone's player reports by itself what it can't play.
export {};
