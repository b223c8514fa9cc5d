# Sourced by the scripts in the project's root: installs the Debian packages that are missing, when it may.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

if ! command -v dotnet >/dev/null; then
  echo "The .NET 10 SDK is missing: install it and try again." >&2
  exit 1
fi

# fonts for Latin and Chinese text; a virtual screen with software drawing, and synthetic clicks, for the window's tests
packages="fonts-urw-base35 fonts-droid-fallback libfontconfig1 xvfb xauth xdotool libgl1 libgl1-mesa-dri"
missing=$(for p in $packages; do dpkg -s "$p" >/dev/null 2>&1 || echo "$p"; done)
if [ -n "$missing" ]; then
  if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
    echo "Installing" $missing
    { apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing; } >/dev/null ||
      { echo "These packages could not be installed:" $missing >&2; exit 1; }
  else
    echo "Missing, install them with your package manager:" $missing >&2
  fi
fi
unset packages missing
