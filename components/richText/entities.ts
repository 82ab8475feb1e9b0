const names: Record<string, number> = {};

/** Names of characters that follow each other; a dot leaves one out. */
function run(first: number, text: string) {
  for (const [index, name] of text.split(' ').entries()) if (name !== '.') names[name] = first + index;
}

run(
  160,
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro ' +
    'para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil ' +
    'Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave ' +
    'Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml ' +
    'igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute ' +
    'thorn yuml',
);
run(
  913,
  'Alpha Beta Gamma Delta Epsilon Zeta Eta Theta Iota Kappa Lambda Mu Nu Xi Omicron Pi Rho . Sigma Tau Upsilon Phi ' +
    'Chi Psi Omega . . . . . . . alpha beta gamma delta epsilon zeta eta theta iota kappa lambda mu nu xi omicron pi ' +
    'rho sigmaf sigma tau upsilon phi chi psi omega',
);
run(0x2190, 'larr uarr rarr darr harr');
run(0x21d0, 'lArr uArr rArr dArr hArr');
run(0x2018, 'lsquo rsquo sbquo . ldquo rdquo bdquo . dagger Dagger bull . . . hellip');
run(0x2032, 'prime Prime');
run(0x2227, 'and or cap cup int');
run(0x2282, 'sub sup nsub . sube supe');
run(0x2264, 'le ge');
run(0x2260, 'ne equiv');
Object.assign(names, {
  quot: 34,
  amp: 38,
  apos: 39,
  lt: 60,
  gt: 62,
  ensp: 0x2002,
  emsp: 0x2003,
  thinsp: 0x2009,
  ndash: 0x2013,
  mdash: 0x2014,
  permil: 0x2030,
  lsaquo: 0x2039,
  rsaquo: 0x203a,
  euro: 0x20ac,
  trade: 0x2122,
  forall: 0x2200,
  part: 0x2202,
  exist: 0x2203,
  empty: 0x2205,
  nabla: 0x2207,
  isin: 0x2208,
  notin: 0x2209,
  ni: 0x220b,
  prod: 0x220f,
  sum: 0x2211,
  minus: 0x2212,
  radic: 0x221a,
  prop: 0x221d,
  infin: 0x221e,
  ang: 0x2220,
  there4: 0x2234,
  sim: 0x223c,
  cong: 0x2245,
  asymp: 0x2248,
  oplus: 0x2295,
  otimes: 0x2297,
  perp: 0x22a5,
  sdot: 0x22c5,
  fnof: 0x0192,
  loz: 0x25ca,
});

/** Puts the characters in place of their names and numbers; what is no known name stays. */
export const withCharacters = (text: string) =>
  text.includes('&')
    ? text.replace(/&(?:#(\d{1,7})|#x([0-9a-f]{1,6})|([a-z][a-z0-9]+));/gi, (written, decimal, hex, name) => {
        const code = decimal ? Number(decimal) : hex ? Number.parseInt(hex, 16) : names[name];
        return code && code <= 0x10ffff ? String.fromCodePoint(code) : written;
      })
    : text;
