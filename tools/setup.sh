# Sourced by the commands in the root: installs what a fresh machine lacks, once.
# Elsewhere than on Debian and its kin, the README names what is needed.
_find_missing() {
  _missing=()
  for _package in libgl1 libegl1 libgl1-mesa-dri fonts-smiley-sans fonts-wqy-microhei; do
    # One that was removed is still known by its settings.
    [ "$(dpkg-query -W -f='${db:Status-Status}' "$_package" 2>/dev/null)" = installed ] || _missing+=("$_package")
  done
}
# Where packets are dropped, it would wait for minutes at each command.
_apt() {
  $_sudo env DEBIAN_FRONTEND=noninteractive LC_ALL=C apt-get -q -o Acquire::Retries=1 -o Acquire::http::Timeout=10 -o Acquire::https::Timeout=10 \
    -o DPkg::Lock::Timeout=300 "$@" 2>/dev/null
}
if command -v dpkg >/dev/null 2>&1 && command -v apt-get >/dev/null 2>&1; then
  _find_missing
  if [ ${#_missing[@]} -gt 0 ]; then
    _sudo=; [ "$(id -u)" -eq 0 ] || _sudo=sudo
    echo "Installing ${_missing[*]}"
    # One source that fails, or one package that this system does not know, leaves the others to be had. Where no source answers, asking for
    # each package would take minutes.
    if { _apt update || true; } | awk '/^(Hit|Get):/ { some = 1 } /^(Err|Ign):/ { lost = 1 } END { exit lost && !some }'; then
      _apt install -y --no-install-recommends $(apt-cache show "${_missing[@]}" 2>/dev/null | sed -n 's/^Package: //p' | sort -u) >/dev/null || true
    fi
    _find_missing
    [ ${#_missing[@]} -eq 0 ] || echo "Could not install ${_missing[*]}: what draws may fail." >&2
  fi
fi
# .NET and the game keep things at home. Containers may run as somebody who has none.
if [ ! -w "${HOME:-/}" ]; then
  export HOME="$PWD/out/home"
  mkdir -p "$HOME"
fi
# .NET asks for a library of languages (ICU) that a bare system lacks, and that the game never uses.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# Built programs look for .NET only where systems keep it, but it may be elsewhere, such as in ~/.dotnet.
_dotnet=$(dotnet --list-runtimes 2>/dev/null | sed -n 's,^Microsoft.NETCore.App 10\..*\[\(.*\)/shared/.*,\1,p' | tail -n 1) || true
[ -z "$_dotnet" ] || export DOTNET_ROOT="$_dotnet"
