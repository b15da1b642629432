#!/usr/bin/env bash
# Installs the packages where they are missing; `setup.sh browser` also a browser with a Chinese font, for the tests.
set -euo pipefail
cd "$(dirname "$0")/.."

stamp=node_modules/.installed
if ! cmp -s package-lock.json "$stamp"; then
  npm ci --prefer-offline --no-audit --no-fund --loglevel=error
  cp package-lock.json "$stamp"
fi
[ "${1:-}" = browser ] || exit 0

browser() { [ -n "${CHROMIUM:-}" ] || command -v chromium-headless-shell || command -v chromium || command -v chromium-browser || command -v google-chrome; }
font() { command -v fc-list && [ -n "$(fc-list :lang=zh)" ]; }
missing=()
browser >/dev/null || missing+=(chromium-headless-shell)
font >/dev/null || missing+=(fonts-noto-cjk fontconfig)
[ ${#missing[@]} -eq 0 ] && exit 0

if command -v apt-get >/dev/null; then
  as_root=()
  [ "$(id -u)" = 0 ] || as_root=(sudo -n)
  if "${as_root[@]}" true 2>/dev/null; then
    "${as_root[@]}" apt-get update -q >/dev/null &&
      DEBIAN_FRONTEND=noninteractive "${as_root[@]}" apt-get install -qy --no-install-recommends "${missing[@]}" >/dev/null &&
      exit 0
  fi
fi
echo "Please install ${missing[*]} (a Chromium elsewhere can be named in CHROMIUM)." >&2
