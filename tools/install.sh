# Sourced by other scripts. Installs missing Debian packages, or lists them if the user isn't root, and defines `build`.

# Turns off the SDK's greetings and telemetry.
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_GENERATE_ASPNET_CERTIFICATE=false DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1
# The SDK's output must be in English, because `./test` reads it. It also needs no ICU this way, which a small Debian doesn't have.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

# build PROJECT CONFIGURATION [OPTIONS]. `dotnet build` isn't used, because it always prints a summary.
build() { dotnet msbuild "$1" -restore -p:Configuration="$2" -v:q -nologo "${@:3}" >&2; }

if ! dotnet --list-sdks 2>/dev/null | grep -qE '^1[0-9]\.'; then
  echo "The .NET 10 SDK is missing: install it (https://dotnet.microsoft.com/download) and try again." >&2
  exit 1
fi

# Fonts for Latin and Chinese text. The window's tests also need a virtual screen, software rendering and synthetic clicks.
packages="fonts-urw-base35 fonts-droid-fallback libfontconfig1 xvfb xauth xdotool libgl1 libgl1-mesa-dri"
if command -v apt-get >/dev/null; then
  installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' $packages 2>/dev/null) || true
  missing=$(for p in $packages; do grep -qx "installed $p" <<<"$installed" || echo "$p"; done)
  if [ -n "$missing" ] && [ "$(id -u)" != 0 ]; then
    echo "Some packages are missing. Install them and try again:" >&2
    echo "  sudo apt-get install --no-install-recommends" $missing >&2
    exit 1
  elif [ -n "$missing" ]; then
    echo "Installing" $missing >&2
    output=$(apt-get update 2>&1
      DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends -o DPkg::Lock::Timeout=120 $missing 2>&1) ||
      { echo "$output" >&2; exit 1; }
  fi
fi
