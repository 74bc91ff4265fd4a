# Sourced by the commands in the root: installs what a fresh machine lacks, once.
# Elsewhere than on Debian and its kin, the README names what is needed.
_missing=()
# One that was removed is still known by its settings.
_need() { [ "$(dpkg-query -W -f='${db:Status-Status}' "$1" 2>/dev/null)" = installed ] || _missing+=("$1"); }
if command -v dpkg >/dev/null 2>&1 && command -v apt-get >/dev/null 2>&1; then
  for _package in libgl1 libegl1 libgl1-mesa-dri fonts-smiley-sans fonts-wqy-microhei; do _need "$_package"; done
  if [ ${#_missing[@]} -gt 0 ]; then
    _sudo=; [ "$(id -u)" -eq 0 ] || _sudo=sudo
    echo "Installing ${_missing[*]}"
    { $_sudo apt-get update -qq && $_sudo env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${_missing[@]}"; } >/dev/null 2>&1 \
      || echo "Could not install ${_missing[*]}: what draws may fail." >&2
  fi
fi
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
